/*
 * Numbers the push failures, all negative, with a gap between -1538 and -1552.
 */
namespace Zorpa.Sdk;

public enum PushError
{
    PushInvalidParameterError = -1536,
    PushInternalServerError = -1537,
    PushServiceUnavailableError = -1538,
    PushInvalidResponseFormatError = -1552,
}
