using System.Collections;

namespace Zorpa;

// A skill may have further phases, each with a material of its own. One follows another, and after the last comes the first.
public partial class InGameCharacter
{
    private int _skillPhase;
    private SkillPhaseType _currentPhaseType;
    private Routine? _timePhaseCycle;
    private InGameSkillTimer? _timer;
    private bool _isPaused;

    /// <summary>Null for somebody without a skill.</summary>
    private SkillMaterial? CurrentMaterial => _materials.Count == 0 ? null : _materials[Math.Min(_skillPhase, _materials.Count - 1)];

    /// <summary>The player can't use the time: something lies over the game, an item is at work, or a lesson goes on.</summary>
    private bool IsTimeHeld => _isPaused || Game.Cycle.IsWaiting() || InGameTutorialManager.IsBusy;

    public SkillPhaseType GetCurrentPhaseType() => _currentPhaseType;

    public SkillInvokeType CurrentSkillType() => CurrentMaterial!.SkillType;

    /// <summary>How many seconds a skill lasts that has a phase with an end.</summary>
    public int GetSkillTime() => _materials.SelectMany(material => material.Parts).OfType<ISkillTimer>().FirstOrDefault()?.GetTime(this) ?? 0;

    public virtual void GoNextPhase(params object?[] args)
    {
        if (_materials.Count == 0) return;
        CurrentMaterial!.OnPhaseEnd(this);
        _skillPhase = (_skillPhase + 1) % _materials.Count;
        CurrentMaterial!.OnPhaseStart(this, args);
    }

    public virtual void StartTimePhase(float seconds, SkillPhaseType type)
    {
        _currentPhaseType = type;
        Util.Stop(_timePhaseCycle);
        _timePhaseCycle = Util.Run(GoOnAfter(seconds));
        _timer?.StartTimer(seconds);
    }

    /// <summary>Without a ball nobody can use the rest of the time.</summary>
    public void ExitPhaseSkill()
    {
        if (Game.Shooter.IsTurnEnded()) EndPhase();
    }

    /// <summary>Ends the phase, whatever time it still has.</summary>
    private void EndPhase()
    {
        Util.Stop(_timePhaseCycle);
        _timer?.Disappear();
        if (CurrentMaterial is not { SkillType: SkillInvokeType.PHASE }) return;
        _currentPhaseType = SkillPhaseType.None;
        GoNextPhase();
    }

    /// <summary>The clock of a skill that lasts is there when its time begins.</summary>
    private void ShowTimer()
    {
        if (GetSkillTime() is not (> 0 and var seconds)) return;
        _timer ??= InGameSkillTimer.Make();
        _timer?.Appear(seconds);
    }

    private IEnumerator GoOnAfter(float seconds)
    {
        for (var passed = 0f; passed < seconds; passed += IsTimeHeld ? 0 : Host.Clock.Delta)
        {
            _timer?.IsHeld = IsTimeHeld;
            yield return null;
        }
        // Who has just tapped is still in time.
        while (Game.Cycle.IsCycleEnd()) yield return null;
        _currentPhaseType = SkillPhaseType.None;
        GoNextPhase(seconds);
    }
}
