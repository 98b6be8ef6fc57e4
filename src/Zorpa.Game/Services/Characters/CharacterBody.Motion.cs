using System.Collections;

namespace Zorpa;

// What it does of its own accord.
public sealed partial class CharacterBody
{
    private const string IdleAnimation = "Idle";
    private const int IdleRounds = 3;
    private const float FreezeDelay = 0.1f;

    private static readonly string[] Whims = ["Good", "Tap", "Bored"];

    private Routine? _animLoopCycle;
    private Routine? _freezeCycle;

    /// <summary>As a friend of the player: in colour, and alive.</summary>
    public void SetHaveCharacter()
    {
        Util.Stop(_freezeCycle);
        SetBaseColor();
        SetAlive(true);
        PlayAnimation(IdleAnimation);
    }

    /// <summary>As one whom the player doesn't know yet: a grey statue.</summary>
    public void SetNoHaveCharacter()
    {
        Util.Stop(_freezeCycle);
        SetGrayScale();
        PlayAnimation(IdleAnimation);
        _freezeCycle = Util.Run(Freeze());
    }

    /// <summary>Breathes, and now and then does something else, until it is stopped or switched off.</summary>
    /// <param name="waitsForCurrent">What it does now comes to its end first.</param>
    public void PlayAnimationLoop(bool waitsForCurrent)
    {
        StopAnimationLoop();
        _animLoopCycle = Util.Run(Idle(waitsForCurrent));
    }

    public void StopAnimationLoop()
    {
        Util.Stop(_animLoopCycle);
        _animLoopCycle = null;
    }

    private IEnumerator Idle(bool waitsForCurrent)
    {
        if (waitsForCurrent) yield return Util.WaitForSeconds(GetCurrentAnimationTime());
        while (true)
        {
            for (var round = 0; round < IdleRounds; round++)
            {
                PlayAnimation(IdleAnimation);
                yield return Util.WaitForSeconds(GetCurrentAnimationTime());
            }
            PlayAnimation(Whims[Host.Random.Next(Whims.Length)]);
            yield return Util.WaitForSeconds(GetCurrentAnimationTime());
        }
    }

    private IEnumerator Freeze()
    {
        yield return Util.WaitForSeconds(FreezeDelay);
        SetAlive(false);
    }

    private void SetAlive(bool isAlive)
    {
        if (_animator.Exists()) _animator.IsEnabled = isAlive;
        if (_blink.Exists()) _blink.IsEnabled = isAlive;
    }
}
