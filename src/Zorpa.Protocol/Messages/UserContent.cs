using Zorpa;

namespace PB.UserContent;

public sealed partial class PBUserContentResponse : Message;
