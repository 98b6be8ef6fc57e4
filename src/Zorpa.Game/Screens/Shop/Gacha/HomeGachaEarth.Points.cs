using System.Numerics;

namespace Zorpa;

// The lights on the planet. Each has a twin one turn higher, so that nobody sees where the strip begins anew.
public sealed partial class HomeGachaEarth
{
    /// <summary>The first pairs are those that the saucer looks at, one after the other; the others are scattered.</summary>
    private const int DOUBLE_TARGETING_POINT_COUNT = 6;

    /// <summary>One in so many is golden by chance: of those that are scattered, and of those that the saucer passes over.</summary>
    private const int PREMIUM_RANDOM = 3, TARGETING_PREMIUM_RANDOM = 2;

    /// <summary>The strip as the lights measure it.</summary>
    private const float EARTH_HEIGHT_OF_POINT = 902, EARTH_WIDTH_OF_POINT = 128;

    /// <summary>Where the saucer's light meets the planet, measured from its lower edge; and below what height that is on the twin.</summary>
    private const float TARGETING_POINT_Y = 625, TARGETING_POINT_Y_OF_POINT = 250;

    private const float TARGETING_MARGIN = 100;
    private const float TARGETING_INTERVAL_OFFSET = 40;

    /// <summary>Nobody else is so near to the one that is fetched.</summary>
    private const float Distance = 10;

    private static readonly Vector2 Turn = new(0, EARTH_HEIGHT_OF_POINT);

    private List<HomeGachaPoint> _points = [];
    private HomeGachaPoint _pullPoint = null!;

    private void FindPoints() => _points = _pointParent.Object.FindAll<HomeGachaPoint>(withInactive: true);

    private void PlaceRandomPoints(bool areAllPremium)
    {
        HidePoints();
        _pointParent.Alpha = 1;
        for (var i = DOUBLE_TARGETING_POINT_COUNT; i < _points.Count; i += 2)
        {
            var place = new Vector2(
                RandomHelper.Random(-EARTH_WIDTH_OF_POINT, EARTH_WIDTH_OF_POINT), RandomHelper.Random(0, EARTH_HEIGHT_OF_POINT));
            SetPair(i, areAllPremium || RandomHelper.Random(0, PREMIUM_RANDOM) == 0, place);
        }
        SortPoint();
    }

    /// <summary>The saucer passes over all but the last, which lies right below it when the planet has turned from start to end.</summary>
    private void SetTargetingPoint(int count, float start, float end)
    {
        var isPremium = _currentActionType is GachaActionType.PremiumBeginning or GachaActionType.PremiumChange;
        for (var i = 1; i < count; i++)
        {
            var place = GetPointPosition(float.Lerp(start - TARGETING_MARGIN, end, (float)i / count));
            place.Y += RandomHelper.Random(-TARGETING_INTERVAL_OFFSET, TARGETING_INTERVAL_OFFSET);
            SetPair(2 * (i - 1), isPremium || RandomHelper.Random(0, TARGETING_PREMIUM_RANDOM) == 0, place);
        }

        var (last, target) = (2 * (count - 1), GetPointPosition(end));
        _pullPoint = _points[target.Y < TARGETING_POINT_Y_OF_POINT ? last + 1 : last];
        AvoidTargetingPoint(target);
        AvoidTargetingPoint(target + Turn);
        SetPair(last, isPremium || _currentActionType == GachaActionType.NormalGold, target);
        SortPoint();
    }

    private void SetPair(int index, bool isPremium, Vector2 place)
    {
        _points[index].SetPoint(isPremium, place);
        _points[index + 1].SetPoint(isPremium, place + Turn);
    }

    /// <summary>What lies below the saucer when the planet is there.</summary>
    private static Vector2 GetPointPosition(float position) =>
        new(0, -Wrapped(position - TARGETING_POINT_Y) * EARTH_HEIGHT_OF_POINT / EARTH_HEIGHT);

    private void AvoidTargetingPoint(Vector2 target)
    {
        foreach (var point in _points)
        {
            var place = point.Transform.LocalPosition;
            if (point == _pullPoint || Vector2.Distance(new Vector2(place.X, place.Y), target) >= Distance) continue;
            var (sin, cos) = MathF.SinCos(RandomHelper.Random(0, MathF.Tau));
            point.Transform.LocalPosition += new Vector3(cos, sin, 0) * Distance;
        }
    }

    /// <summary>Lower ones are nearer.</summary>
    private void SortPoint()
    {
        foreach (var point in _points.OrderBy(point => point.Transform.LocalPosition.Y).ToArray()) point.Object.SiblingIndex = 0;
    }

    private void HidePoints() => _points.ForEach(point => point.Object.IsActive = false);
}
