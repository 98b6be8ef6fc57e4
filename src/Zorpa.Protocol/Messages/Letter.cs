using Zorpa;

namespace PB.Letter;

public sealed partial class PBLetterReceiveResponse : Message;
