/*
 * Numbers the errors of the notice service, counting down from -63744 to -63749. No member is 0,
 * so the enum's default value is none of them.
 */
namespace Zorpa.Sdk;

public enum WUQNoticeServiceError
{
    WUQNoticeUnknownError = -63744,
    WUQNoticeInitializedError = -63745,
    WUQNoticeNetworkError = -63746,
    WUQNoticeServerError = -63747,
    WUQNoticeParameterError = -63748,
    WUQNoticeNoDataError = -63749,
}
