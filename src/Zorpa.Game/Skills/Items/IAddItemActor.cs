using System.Collections;

namespace Zorpa;

/// <summary>Brings things into the stage before its first shot, with a show of its own.</summary>
public interface IAddItemActor
{
    void OnGameStart();

    IEnumerator AddItem();
}
