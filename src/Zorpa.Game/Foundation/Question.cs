namespace Zorpa;

/// <summary>Lets a routine wait for whoever answers by calling one of two back. The first call counts.</summary>
internal class Question
{
    private bool? _answer;

    /// <param name="ask">Gets what to call when all is well, and what to call otherwise.</param>
    public Question(Action<Action, Action> ask) => ask(Agree, Refuse);

    protected Question() { }

    public bool IsAgreed => _answer == true;

    /// <summary>To wait until somebody has answered.</summary>
    public Wait Answer => Wait.Until(() => _answer is not null);

    protected void Agree() => _answer ??= true;

    protected void Refuse() => _answer ??= false;
}
