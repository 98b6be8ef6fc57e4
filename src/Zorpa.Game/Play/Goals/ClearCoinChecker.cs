namespace Zorpa;

/// <summary>Counts the coins of the bonus after a win.</summary>
public class ClearCoinChecker : BaseSceneObject
{
    [Authored] private Text _coinTxt = null!;
    [Authored] private SceneObject _coinDest = null!;
    [Authored] private Animator _coinAnimator = null!;
    [Authored] private Animator _textAnimator = null!;
    [Authored] private SceneObject _checkImg = null!;

    private int _coinCount;

    /// <summary>Where coins fly to.</summary>
    public SceneObject CoinDestination => _coinDest;

    public int CointCount => _coinCount;

    public void Initialize(int count)
    {
        _coinCount = count;
        _coinTxt.Value = $"{count}";
    }

    public void SetCoinCount(int count)
    {
        Initialize(count);
        _coinAnimator.Play("Get");
        _textAnimator.Play("Get");
    }

    /// <summary>There is room for no more: a check takes the place of the number.</summary>
    public void SetComplete(int count)
    {
        Initialize(count);
        _coinAnimator.Play("Complete");
        _checkImg.IsActive = true;
        _textAnimator.Object.IsActive = false;
    }

    public void OffCoinText() => _coinTxt.Object.IsActive = false;
}
