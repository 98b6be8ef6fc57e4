/*
 * Runs the board's part in each phase of a turn, a skill and the end of a stage. A phase does its
 * work and then reports its end, through EndMyCycle, EndSkillCycle or EndClearCycle, as the last
 * step. The phase before the next turn instead hands GoToNextTurn to the cell movement as a
 * callback. ChangedCellList links the phases: it is emptied when one begins, and what gathers
 * there is later searched for groups.
 */
namespace Zorpa;

public partial class Cell
{
    // In each phase the board tells the top bubble of every cell, then the cells and what lies on them. Bubbles below
    // others sleep.
    public partial class CellGrid
    {
        public override void OnReadyToStart()
        {
            // Allows one new draw for a pattern; the first refill that isn't repeated from a
            // record uses it up.
            _isBestPickCaculated = false;
            EndMyCycle();
        }

        public override void OnGameStart()
        {
            // The paths have to be worked out before they are sorted, and the board is arranged on
            // them before anything is told of the start.
            CalculateBranchedPathFromLeafNode();
            SortMoveCellList();
            ArrangeWithOutCycle();

            foreach (var cell in AllCells) cell.OnGameStart();
            foreach (var bubble in AllBubbles) bubble.DoGameStart();
            foreach (var thing in AllOnCellObjects) thing.OnGameStart();
            EndMyCycle();
        }

        public override void OnReady()
        {
            foreach (var bubble in AllBubbles) bubble.DoReady();
            foreach (var cell in AllCells) cell.OnReady();
            foreach (var thing in AllOnCellObjects) thing.OnReady();
            _isBestPickCaculated = false;
            EndMyCycle();
        }

        public override void OnPostPop()
        {
            PostPop();
            EndMyCycle();
        }

        public override void OnReadyToNextTurn()
        {
            // Changes left over from before would otherwise be searched again in the next pass.
            ChangedCellList.Clear();
            // Comes before the movement, whereas DoReadyToNext waits for GoToNextTurn.
            foreach (var bubble in AllBubbles) bubble.PreDoReadyToNext();
            Util.Run(DoCellMove(GoToNextTurn));
        }

        public override void OnEndTurn()
        {
            // While time is stopped the bubbles don't count this turn's end, but the paths and the
            // turn's records are still renewed.
            if (!Game.IsTimeStopped) AllBubbles.ForEach(bubble => bubble.DoEndTurn());
            CalculateBranchedPathFromLeafNode();
            SortMoveCellList();
            ClearWorkingObjectInfos();
            EndMyCycle();
        }

        public override void OnReadyForSkill()
        {
            ChangedCellList.Clear();
            EndSkillCycle();
        }

        public override void OnPopSkill()
        {
            // Searches the cells entered since the list was last emptied, asks for a pop for each
            // group, and leaves the list empty.
            PushPopListByChangedCellList();
            EndSkillCycle();
        }

        public override void OnPostPopSkill()
        {
            PostPop();
            EndSkillCycle();
        }

        /// <summary>The stage is won: the bombs that are left turn into coins.</summary>
        public override void OnClearSpecialBubbles()
        {
            // FindAll gives a list of its own, so shuffling it leaves AllBubbles in order, and
            // pops can't disturb the loop.
            var bombs = AllBubbles.FindAll(bubble => bubble.IsSpecialBomb());
            bombs.Shuffle();
            foreach (var bomb in bombs)
            {
                // Type and position are read before the pop, while the bomb is still in its place.
                Game.StageClear.SpawnClearCoin(bomb.BubbleType, bomb.Transform.Position);
                bomb.Life = 0;
                bomb.PlayPopImmediately();
            }
            // The phase ends only after the delay, also when no bomb was left.
            Util.DelayedAction(EndClearCycle, 1);
        }

        /// <summary>The stage's view has opened again.</summary>
        public void ReOpenInGame()
        {
            foreach (var cell in AllCells) cell.ReOpenInGame();
        }

        /// <summary>Every bubble goes back to its pool.</summary>
        public void OnCloseGameScene()
        {
            foreach (var bubble in AllBubbles) Game.BubbleFactory.CollectBubble(bubble);
            Debug.Log($"Bubble Count in Pools : {Game.BubbleFactory.GetBubbleCountInPool()}");
        }

        private void PostPop()
        {
            foreach (var bubble in AllBubbles) bubble.DoPostPop();
        }

        private void GoToNextTurn()
        {
            foreach (var bubble in AllBubbles) bubble.DoReadyToNext();
            foreach (var thing in AllOnCellObjects) thing.OnReadyToNextTurn();
        }

        private void ClearWorkingObjectInfos()
        {
            // These three describe a single turn; without the clearing, entries would carry over
            // into the next.
            WorkingBubbleTypesOnThisTurn.Clear();
            WorkingObjectTypesOnThisTurn.Clear();
            WorkAffectedCellsOnThisTurn.Clear();
        }
    }
}
