namespace Zorpa;

/// <summary>Something on the board that moves by itself, except while time stands still.</summary>
public interface ITimeStopable
{
    void TimeStop();

    void TimeResume();
}
