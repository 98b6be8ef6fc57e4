namespace Zorpa;

public partial class Cell
{
    public partial class CellGrid
    {
        /// <summary>What every cell holds now.</summary>
        public List<RestoreInfo> GetGridInfos() =>
        [
            .. CellMap.Values.Select(cell => new RestoreInfo
            {
                Pos = cell.Pos3,
                BubbleRestoreInfos = cell.AllBubbleInfos,
                OnCellObjectRestoreInfos = cell.AllOnCellObjectInfos,
            }),
        ];

        /// <summary>Gives the cell at the snapshot's place what it held then.</summary>
        public void Restore(RestoreInfo snapshot)
        {
            if (GetCell(snapshot.Pos) is not { } cell) return;
            RestoreOnCellObject(snapshot, cell);
            RestoreBubbles(snapshot, cell, asVomit: false);
        }

        /// <summary>Gives a cell the bubbles of a snapshot. Those that haven't changed stay; what was spat out appears anew.</summary>
        public void RestoreBubbles(RestoreInfo snapshot, Cell target, bool asVomit)
        {
            var left = target.PickAllBubbles();
            target.BubbleID = null;
            var restored = new List<Bubble>();
            for (var i = snapshot.BubbleRestoreInfos.Count - 1; i >= 0; i--)
            {
                var info = snapshot.BubbleRestoreInfos[i];
                if (left.Find(info.Equals) is { } same) left.Remove(same);
                else same = Rebuild(info);
                if (same.Exists()) restored.Add(same);
            }
            foreach (var bubble in left) bubble.RemoveSelf(0);
            foreach (var bubble in restored) target.PushBubble(bubble);
            if (!asVomit) return;
            foreach (var bubble in restored) bubble.Appear();
        }

        /// <summary>Null, which the log tells, for a bubble that this stage can't make. The others of its cell come back.</summary>
        private static Bubble? Rebuild(RestoreBubbleInfo info)
        {
            try
            {
                var bubble = Game.BubbleFactory.BuildBubble(info.BubbleId, info.BubbleType, new BubbleModelData { Value = info.Value });
                bubble.Life = info.Life;
                if (bubble is LockBubble locked) locked.Hold(info.BubbleId!);
                return bubble;
            }
            catch (Exception error) when (error is InvalidOperationException or ArgumentException)
            {
                Debug.LogError(error.Message);
                return null;
            }
        }

        /// <summary>
        /// Objects that were removed still lie hidden in their cell; they come back with the life they had. What lies over
        /// several cells hangs on one of them.
        /// </summary>
        public void RestoreOnCellObject(RestoreInfo snapshot, Cell target)
        {
            var things = target._attachedObjects.Union(target.Object.FindAll<BaseOnCellObject>(withInactive: true)).ToList();
            target._attachedObjects.Clear();
            foreach (var info in snapshot.OnCellObjectRestoreInfos)
            {
                if (things.Find(thing => thing.Type == info.ObjectType) is not { } thing) continue;
                things.Remove(thing);
                thing.Life = info.Life;
                target.PushCellObject(thing);
                thing.Active();
                thing.PlayAnimation(Bubble.BubbleAnimation.Default(info.Life));
            }
        }
    }
}
