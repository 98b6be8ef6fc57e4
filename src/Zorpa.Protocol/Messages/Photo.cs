using Zorpa;

namespace PB.Photo;

public sealed partial class PBPhotoSetReward : Message;
