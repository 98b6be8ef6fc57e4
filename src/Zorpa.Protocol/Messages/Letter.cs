using Zorpa;

namespace PB.Letter;

public sealed partial class PBUserLetterBox : Message;

public sealed partial class PBLetterBoxResponse : Message;

public sealed partial class PBLetterReceiveResponse : Message;

public sealed partial class PBLetterReceiveAllResponse : Message;
