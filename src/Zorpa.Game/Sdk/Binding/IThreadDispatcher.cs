namespace Zorpa.Sdk;

/// <summary>Runs actions later, on the thread that it stands for.</summary>
public interface IThreadDispatcher
{
    void Dispatch(Action action);
}
