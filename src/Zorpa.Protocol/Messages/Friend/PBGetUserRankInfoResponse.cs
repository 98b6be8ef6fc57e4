/*
 * Reads the reply's score as a stage number, converted on each call.
 */
using Zorpa;

namespace PB.Friend;

public sealed partial class PBGetUserRankInfoResponse : Message
{
    public int StageNo() => (int)Score;
}
