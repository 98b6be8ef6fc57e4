namespace Zorpa;

public partial class Cell
{
    public partial class CellGrid
    {
        private static ComboAllowance Allowance => Host.Current.Service<ComboAllowance>();

        /// <summary>No more new bubbles may set up a pop.</summary>
        public bool EnableComboExceed() => Allowance.Used >= Allowance.Max;

        public void AddEnableComboCount() => Allowance.Used++;

        public void SetEnableMaxComboCount(int value) => Allowance.Max = value;

        /// <summary>Each stage begins with the whole allowance.</summary>
        public static void ResetEnableCombo() => Allowance.Used = 0;

        /// <summary>How many new bubbles may be chosen to set up a pop, and how many were.</summary>
        private sealed class ComboAllowance
        {
            public int Used { get; set; }
            public int Max { get; set; }
        }
    }
}
