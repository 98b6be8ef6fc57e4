/*
 * Receives the outcome of Promotion.initialize through CallbackRouter, as success or as an error.
 */
namespace VessaCorp.Skarn.Promotion;

public interface InitializeCallback : PromotionCallback
{
    void onInitializeSuccess();
    void onInitializeError(int errorCode, string errorMessage);
}
