namespace Zorpa;

/// <summary>Acts by itself, and stands still while a skill stops the time.</summary>
public interface ITimeStopable
{
    void TimeStop();
    void TimeResume();
}
