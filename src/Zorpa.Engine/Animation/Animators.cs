namespace Zorpa.Engine;

/// <summary>All animators that play something. Those that hold the end of a state are not among them.</summary>
internal sealed class Animators
{
    private readonly LiveList<Animator> _playing = new();

    public void Add(Animator animator) => _playing.Add(animator);
    public void Remove(Animator animator) => _playing.Remove(animator);

    public void Step()
    {
        foreach (var animator in _playing)
        {
            try
            {
                animator.Step();
            }
            catch (Exception error)
            {
                Remove(animator);
                animator.Host.Log.Error(animator, error);
            }
        }
    }
}
