namespace Zorpa;

// The bodies that wait to be used: a figure of so many parts isn't made anew for each screen.
public static partial class CharacterManager
{
    private static BodyPools Pools => Host.Current.Service<BodyPools>();

    /// <summary>Null when it can't be shown. Give it back with <see cref="CollectCharacter"/>.</summary>
    public static CharacterBody? InstantiateCharacter(string id)
    {
        var queue = Pools.Of(id);
        if (queue.Count == 0) AddPoolCharacter(id);
        if (!queue.TryDequeue(out var body) || !body.Exists()) return null;
        body.Object.IsActive = true;
        return body;
    }

    /// <summary>The one whom the player takes into stages.</summary>
    public static CharacterBody? InstantiateIngameCharacter() => InstantiateCharacter(InGameCharacterId);

    public static CharacterBody? InstantiateSkillPreviewIngameCharacter() => InstantiateCharacter(SkillPreviewGame.CharacterId);

    /// <summary>Makes one more in advance; false when there is no such character.</summary>
    public static bool AddPoolCharacter(string id)
    {
        if (QuentaResources.Character<CharacterBody>(id) is not { } body) return false;
        CollectCharacter(body);
        return true;
    }

    /// <summary>Whoever took it mustn't touch it any more.</summary>
    public static void CollectCharacter(CharacterBody body)
    {
        var queue = Pools.Of(body.CharacterId);
        if (!body.Exists() || queue.Contains(body)) return;
        body.Object.SetParent(null);
        body.Deactive();
        body.StopAnimationLoop();
        queue.Enqueue(body);
    }

    /// <summary>When a scene begins: bodies belong to the one before.</summary>
    public static void ClearPool()
    {
        // Those that came back from a screen stand where the screens do, which outlive their scene.
        foreach (var body in Pools.Queues.Values.SelectMany(queue => queue)) body.Object.Destroy();
        Pools.Queues.Clear();
    }

    private sealed class BodyPools
    {
        public Dictionary<string, Queue<CharacterBody>> Queues { get; } = [];

        /// <summary>Letter case doesn't count, as in the names of assets.</summary>
        public Queue<CharacterBody> Of(string id)
        {
            id = id.ToLowerInvariant();
            if (!Queues.TryGetValue(id, out var queue)) Queues.Add(id, queue = new Queue<CharacterBody>());
            return queue;
        }
    }
}
