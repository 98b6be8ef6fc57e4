/*
 * Receives the outcome of Promotion.triggerChannel through CallbackRouter; success comes with
 * Error.NoError and an empty message.
 */
namespace VessaCorp.Skarn.Promotion;

public interface TriggerCallback : PromotionCallback
{
    void onTriggerMessage(int code, string message);
    void onTriggerError(int errorCode, string errorMessage);
}
