using System.Collections;
using System.Globalization;
using System.Numerics;

namespace Zorpa;

/// <summary>How much the player has of something: what is won flies in, and the number climbs when it lands.</summary>
public sealed class GoodsCounter : Component
{
    private const float ClimbTime = 0.4f;

    /// <summary>What lies beside the number on its plate.</summary>
    private const float Sides = 72;

    [Authored] private Text _count = null!;

    /// <summary>Where everything lands.</summary>
    [Authored] private SceneObject _icon = null!;

    [Authored] private SceneObject _eventBadge = null!;

    /// <summary>From here on nobody counts.</summary>
    [Authored] private int _limit;

    /// <summary>What flies in, and what is heard of it.</summary>
    [Authored] private string _trail = "";

    [Authored] private string _sound = "";

    private long _shown;
    private long _target;
    private Routine? _climb;

    /// <summary>Until then something is on its way, and doesn't count yet.</summary>
    private double _landing;

    /// <summary>Its number may need another plate.</summary>
    public event Action? Changed;

    public SceneObject Count => _count.Object;
    public Vector3 Destination => _icon.Transform.Position;

    /// <summary>What the plate needs for its number.</summary>
    public float Width => _count.PreferredWidth + Sides;

    public bool HasEvent { set => _eventBadge.IsActive = value; }

    public void Show(long count)
    {
        if (Host.Clock.GameTime < _landing || (count == _target && _climb is { IsRunning: true })) return;
        _climb?.Stop();
        _target = count;
        Write(count);
    }

    /// <summary>Something has arrived: the number climbs to what is there now.</summary>
    public void ClimbTo(long count)
    {
        _landing = 0;
        if (!Object.IsActiveInTree || count <= _shown)
        {
            Show(count);
            return;
        }
        _climb?.Stop();
        _target = count;
        _climb = Run(Climb(_shown));
    }

    /// <param name="landed">Called when it is there.</param>
    public void Receive(Vector3 origin, Action landed)
    {
        SoundManager.PlaySfx(_sound);
        var effect = EffectFactory.Instance.InstantiateEffect(_trail);
        effect.Transform.Position = origin;
        var mover = effect.Object.Need<BezierRectEffectMover>();
        mover.OriginPosition = origin;
        mover.Move(Destination);
        effect.SimulateNCollect(mover.TotalTime);
        _landing = Host.Clock.GameTime + mover.MoveTime;
        Util.DelayedAction(() =>
        {
            PlayGet();
            landed();
        }, mover.MoveTime);
    }

    public void PlayGet() => Object.Need<Animator>().Play("Get");

    public void PlayFly() => Object.Need<Animator>().Play("Fly");

    private IEnumerator Climb(long from)
    {
        for (var time = 0f; time < ClimbTime; time += Host.Clock.Delta)
        {
            Write(from + (long)((_target - from) * (time / ClimbTime)));
            yield return null;
        }
        Write(_target);
    }

    private void Write(long count)
    {
        _shown = count;
        _count.Value = count >= _limit ? $"{_limit - 1}+" : count.ToString("#,##0", CultureInfo.CurrentCulture);
        Changed?.Invoke();
    }
}
