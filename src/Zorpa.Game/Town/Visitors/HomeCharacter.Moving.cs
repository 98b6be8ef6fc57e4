using System.Collections;
using System.Numerics;

namespace Zorpa;

// Where it goes, and what it is busy with.
public sealed partial class HomeCharacter
{
    private const float LookSpeed = 0.3f;

    /// <summary>Who stands that near is company.</summary>
    private const float Nearby = 1.5f;

    private const float TalkingDistance = 0.9f, ShareOfGlances = 0.5f;

    /// <summary>Who looks straight to the side is seen from behind already.</summary>
    private const float LeastDepth = 0.1f;

    private PolyNavAgent? _navAgent;
    private MainFsm? _fsm;
    private Routine? _turn;
    private bool _forceStop;
    private HomeCharacter? _contactCharacter;

    public bool IsMoving => _navAgent is { HasPath: true };

    public PolyMapType MapType => _navAgent?.MapType ?? default;

    /// <summary>Whether the way on which it is leads away from the one whom it has met.</summary>
    public bool IsValidOppositeDirection =>
        !_contactCharacter.Exists() || Vector2.Dot(Place - _contactCharacter.Place, _navAgent!.NextPoint - Place) > 0;

    private Vector2 Place => _navAgent!.CurrentPosition;

    /// <summary>The nearest of those who stand near by.</summary>
    private HomeCharacter? Neighbour => Others.Where(other => GetDistance(other) < Nearby).MinBy(GetDistance);

    private IEnumerable<HomeCharacter> Others =>
        Home.Characters!.GetAllHomeCharacters().Where(other => other != this && other.Actived);

    /// <summary>The piece of ground on which it lives.</summary>
    public string GetNavId() => _navAgent?.GetNavId() ?? "";

    public void StartFsm()
    {
        if (!_forceStop) _fsm?.StartFsm();
    }

    public void StopFsm()
    {
        Stop();
        _fsm?.StopFsm();
    }

    /// <summary>One of <see cref="FsmState"/>.</summary>
    public void ChangeFsmState(string state) => _fsm?.ChangeState(state);

    /// <summary>Goes on with a clip that plays already.</summary>
    public void PlayAnimationUpdate(string animName)
    {
        if (!IsCurrentAnimationName(animName)) PlayAnimation(animName);
    }

    public void Stop()
    {
        Util.Stop(_turn);
        _navAgent?.Stop();
    }

    public void SetRandomPosition()
    {
        Object.SetParent(HomeCharacterManager.Instance.Object);
        _navAgent!.SetRandomPosition();
        LookForward();
        StartFsm();
    }

    public void SetRandomDestination()
    {
        Util.Stop(_turn);
        _navAgent?.SetRandomDestination();
    }

    public void SetDestination(Vector2 goal)
    {
        Util.Stop(_turn);
        _navAgent?.SetDestination(goal);
    }

    /// <summary>To the side of somebody who stands alone on the same ground.</summary>
    public void SetDestinationToSomebody()
    {
        var others = Others.Where(other => !other.IsMoving && other.GetNavId() == GetNavId() && !other.Neighbour.Exists()).ToList();
        if (others.Count == 0) return;
        var side = Host.Random.Next(2) == 0 ? TalkingDistance : -TalkingDistance;
        SetDestination(others[Host.Random.Next(others.Count)].Place + new Vector2(side, 0));
    }

    public void UpdateMove() => _navAgent?.UpdateMove();

    /// <summary>It has run into something that may be another visitor.</summary>
    public void EncounterCharacter(SceneObject other)
    {
        if (_fsm is not { } fsm || fsm.CurrentFixedPosition()) return;
        if (other.Get<HomeCharacter>() is { } character) StartMoveToOpposite(character);
    }

    /// <summary>It has run into somebody, and goes elsewhere.</summary>
    public void StartMoveToOpposite(HomeCharacter contactCharacter)
    {
        _contactCharacter = contactCharacter;
        ChangeFsmState(FsmState.MOVE_TO_OPPOSITE);
    }

    /// <summary>Stands still until <see cref="ForceStartFSM"/>.</summary>
    public void ForceStopFSM()
    {
        _forceStop = true;
        StopFsm();
        LookForward();
        PlayAnimation(IdleAnimation);
    }

    /// <summary>Nothing for one who goes about its business already.</summary>
    public void ForceStartFSM()
    {
        if (!_forceStop) return;
        _forceStop = false;
        StartFsm();
    }

    /// <summary>So far away from something, if there is room.</summary>
    public void StandApart(MyTownActor thing, float distance) => _navAgent!.StandApart(thing.Transform.Position.AsVector2(), distance);

    /// <summary>At that place, if there is room.</summary>
    public void StandAt(Vector2 place) => _navAgent!.StandAt(place);

    /// <summary>At the player, at once.</summary>
    public void LookForward() => Transform.Rotation = CharacterBaseRotation;

    public void LookTarget(Vector2 targetPosition)
    {
        var direction = targetPosition - Place;
        if (direction != Vector2.Zero) Turn(CharacterBaseRotation * PolyNavAgent.Look(Vector2.Normalize(direction)));
    }

    /// <summary>At somebody near by, or at the player, who always sees its face.</summary>
    public void LookAround()
    {
        if (Neighbour is { } neighbour && Host.Random.NextSingle() < ShareOfGlances)
        {
            var gap = neighbour.Place - Place;
            LookTarget(Place + gap with { Y = -MathF.Max(MathF.Abs(gap.Y), LeastDepth) });
        }
        else Turn(CharacterBaseRotation);
    }

    /// <summary>Face to face, and never with its back to the player.</summary>
    public void LookContactCharacter()
    {
        if (_contactCharacter.Exists()) LookTarget(_contactCharacter.Place with { Y = Place.Y - 0.01f });
    }

    /// <summary>Back onto ground where one can walk.</summary>
    /// <param name="map">Null for the nearer one of both.</param>
    public void DragToMovable(PolyMapType? map = null)
    {
        if (map is { } type) _navAgent!.RenewPositionToValidPointAvoidCharacterIgnoreMapTypeIn(type);
        else _navAgent!.RenewPositionToValidPointAvoidCharacterIgnoreMapType();
    }

    /// <summary>It stays there for a while, or goes elsewhere at once.</summary>
    private void Meet(SceneObject other)
    {
        if (Host.Random.Next(2) == 0) EncounterCharacter(other);
    }

    private void Turn(Quaternion rotation)
    {
        Util.Stop(_turn);
        _turn = Util.Run(LookInterpolate(rotation, LookSpeed));
    }

    private IEnumerator LookInterpolate(Quaternion dest, float time)
    {
        for (var share = 0f; share < 1; share += Host.Clock.Delta / time)
        {
            Transform.Rotation = Quaternion.Slerp(Transform.Rotation, dest, share);
            yield return null;
        }
        Transform.Rotation = dest;
    }

    private void InitNav()
    {
        if (_navAgent.Exists()) return;
        _navAgent = Object.Add<PolyNavAgent>();
        _navAgent.Initialize();
        _navAgent.OnChangeNavId += _body.ChangeShadowSortingOrder;
        _navAgent.OnMet += Meet;
        _navAgent.RenewSpeed(_body.MoveSpeed);
    }

    private void InitFsm()
    {
        if (_fsm.Exists()) return;
        _fsm = Object.Add<MainFsm>();
        _fsm.Initialize();
    }
}
