namespace Zorpa;

/// <summary>A question whose refusal comes with a reason.</summary>
internal sealed class Question<T> : Question
{
    public Question(Action<Action, Action<T>> ask) => ask(Agree, reason =>
    {
        Reason = reason;
        Refuse();
    });

    public T? Reason { get; private set; }
}
