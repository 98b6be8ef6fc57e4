using System.Numerics;

namespace Zorpa;

public partial class CubeBubble
{
    /// <summary>One face: some leaves of the cube, and the friend on them who has to pop there.</summary>
    private sealed class CubeDimension
    {
        // As large as there is room on a whole cube, and on a part of it.
        private const float LargeFriend = 0.68f;
        private const float SmallFriend = 0.44f;

        /// <summary>How far towards its neighbours the friend looks out.</summary>
        private const float Shift = 0.3f;

        private readonly BubbleID _colour;
        private readonly Pos3[] _directions;
        private readonly List<SceneObject> _parts;

        public CubeDimension(BubbleID colour, Pos3[] directions, SceneObject cube, SceneObject friend)
        {
            (_colour, _directions) = (colour, directions);
            // Each leaf has the name of its side.
            var leaves = directions.Select(direction => cube.At(direction.ToDirectionString(Pos3.Zero))!).ToList();
            _parts = [.. leaves, friend];

            var look = QuentaResources.BubbleAsset(colour.BubbleIdStr)!;
            foreach (var leaf in leaves) leaf.Need<Image>().Tint = look.BubbleColor;
            friend.Need<Image>().Sprite = look.Object.Need<Image>().Sprite;
            var middle = directions.Aggregate(Vector3.Zero, (sum, direction) => sum + direction.ToVector3()) / directions.Length;
            friend.Transform.LocalPosition = middle with { Z = 0 } * Shift;
            friend.Transform.LocalScale = new Vector3(directions.Length == Sides.Length ? LargeFriend : SmallFriend);
            Play(BubbleAnimation.Default(0));
        }

        public bool IsPopped { get; set; }

        public bool IsWaitingFor(BubbleID? colour, Pos3 direction) => !IsPopped && colour == _colour && _directions.Contains(direction);

        public void PlayPop() => Play(BubbleAnimation.Pop(0));

        private void Play(string clip)
        {
            foreach (var part in _parts) part.Need<Animator>().Play(clip);
        }
    }
}
