/*
 * Plays a recording back into a running game. OnCreated copies the records into one queue for each
 * actor, and Begin, which has to come after it, starts the clock and takes the first choice. From
 * then on OnUpdate carries out the choices as they fall due, while refills wait in their own queue
 * until NextRefill is called. OnMoment moves the clock on, and the times of the choices count from
 * there.
 */
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Zorpa;

/// <summary>Repeats a written game: what its refills brought, and what its player decided. It holds no phase.</summary>
public sealed class ReplayPlayer : BaseActor, IGameWitness
{
    private ReplayClock _clock = null!;
    /// <summary>
    /// Read one ahead, so that its time can be checked without losing it. It is null before Begin,
    /// which keeps OnUpdate away from the clock that isn't there yet.
    /// </summary>
    private WrittenChoice? _next;

    /// <summary>The records that are still to come, by actor.</summary>
    public static Dictionary<string, Queue<JsonObject>> CaptureDataQueueDict => Host.Current.Service<Records>().ByActor;

    /// <summary>More is to come than what was played so far.</summary>
    public bool HasNext => _next is not null;

    /// <summary>The actor's next record; null after the last one.</summary>
    public static JsonObject? DequeueCaptureDataList(string actor) =>
        CaptureDataQueueDict.TryGetValue(actor, out var records) && records.TryDequeue(out var record) ? record : null;

    public void Replay() => EndMyCycle();

    /// <summary>
    /// The seed has to be the one of the written game, since the clock draws the dice of each
    /// moment from it.
    /// </summary>
    public void Begin(int seed)
    {
        _clock = new ReplayClock(seed);
        _next = Dequeue<WrittenChoice>(nameof(Shooter));
    }

    public void OnMoment() => _clock.Next();

    /// <summary>
    /// Nothing to note: what happens here comes from a recording.
    /// </summary>
    public void OnChoice(PlayerChoice choice) { }

    public void OnRefill(Refill refill) { }

    /// <summary>
    /// Each call uses up one record, so refills have to be asked for in the order in which they
    /// were written.
    /// </summary>
    public Refill? NextRefill() => Dequeue<Refill>(nameof(Cell.CellGrid));

    protected override void OnCreated()
    {
        // The queues belong to the host and may hold the rest of an earlier replay; Add would
        // throw on an actor that is still there. The new queues are copies, so the recorder's
        // lists stay whole.
        CaptureDataQueueDict.Clear();
        foreach (var (actor, records) in ReplayRecorder.Instance.CaptureDataDict) CaptureDataQueueDict.Add(actor, new Queue<JsonObject>(records));
    }

    /// <summary>After the last choice whoever watches can play on.</summary>
    protected override void OnUpdate()
    {
        // A loop, because several choices can be due in one step. The time is checked anew for
        // each, as a choice may have moved the game on.
        while (_next is { } choice && IsTime(choice))
        {
            Decide(choice);
            _next = Dequeue<WrittenChoice>(nameof(Shooter));
        }
    }

    private static T? Dequeue<T>(string actor) where T : class => DequeueCaptureDataList(actor)?.Deserialize(GameJson.Of<T>());

    /// <summary>
    /// A choice from moment 3 is due at once in moment 4, so a late one can't hold up the rest.
    /// Within a moment half a step is allowed for rounding: if a step were 0.02 seconds, a choice
    /// at 1.00 would be due from 0.99. Without that, a sum just below 1.00 would delay it by a
    /// step.
    /// </summary>
    private bool IsTime(WrittenChoice choice) =>
        _clock.Moment > choice.Moment || (_clock.Moment == choice.Moment && _clock.Seconds >= choice.Seconds - Clock.StepSeconds / 2);

    /// <summary>
    /// What Of holds depends on the type: a position, an item, a colour or a number; Swap, Skill
    /// and ItemDone don't read it. A colour or ItemDone whose screen isn't there passes without
    /// effect.
    /// </summary>
    private static void Decide(WrittenChoice choice)
    {
        switch (choice.Type)
        {
            case ChoiceType.Cell: Game.Shooter.SelectCellByOthers(Pos3.Parse(choice.Of)); break;
            case ChoiceType.Swap: Game.Shooter.ExchangeBubble(); break;
            case ChoiceType.Skill: Game.Character.UseCharacterSkill(); break;
            case ChoiceType.Item: UseItem(choice.Of); break;
            case ChoiceType.Colour: UIManager.GetUI<BubbleChangeHolder>()?.Choose(BubbleFactory.GetBubbleId(choice.Of)); break;
            case ChoiceType.ItemDone: UIManager.GetUI<InGameItem>()?.OnGamePause(); break;
            case ChoiceType.Gift: Game.IngameItem.AddOutGameItemOnContinue(choice.Of); break;
            case ChoiceType.Continue: Game.UI.Continue(int.Parse(choice.Of)); break;
        }
    }

    /// <summary>Whoever watches needn't own it.</summary>
    private static void UseItem(string id)
    {
        // One more than there is, so that even a player with none has one to use.
        AppDirector.Player!.Inventory.SetItem(id, CountStorage.Get(id) + 1);
        if (Game.IngameItem.GetItem(id) is { } item) Util.Run(item.UseItem());
    }

    /// <summary>
    /// Kept by the host and not by the player, so that the static members reach the queues of the
    /// current game.
    /// </summary>
    private sealed class Records
    {
        public Dictionary<string, Queue<JsonObject>> ByActor { get; } = [];
    }
}
