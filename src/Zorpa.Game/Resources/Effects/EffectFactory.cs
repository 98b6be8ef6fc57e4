namespace Zorpa;

/// <summary>
/// Keeps every effect that was ever made and hands it out again: they come and go too often to be made anew.
/// </summary>
public sealed partial class EffectFactory : Singleton<EffectFactory>
{
    private const int DEFAULT_POOL_SIZE = 20;
    private const string Copy = "(Clone)";

    private readonly List<EffectIdentifier> _instantiatedObj = [];
    private readonly HashSet<string> _missing = [];
    private SceneObjectDictionaryPool<string, EffectIdentifier> _effectPools = null!;

    public IReadOnlyList<PoolInfo> PooledEffect => _pooledEffects;

    public bool ExistEffect(string effectName) => QuentaResources.ExistEffect<EffectIdentifier>(effectName).Exists();

    /// <summary>Sees to it that so many wait. Stages ask for the same ones again and again.</summary>
    public void Ready(string effectName, int inCount) =>
        _effectPools.Allocate(effectName, inCount - _effectPools.RemainCount(effectName));

    /// <summary>An effect that waits to be placed and started. A stage that closes doesn't take it back.</summary>
    public EffectIdentifier Pop(string effectName) => _effectPools.Pop(effectName);

    public void Push(string effectName, EffectIdentifier effect)
    {
        effect.Object.SetParent(Object);
        effect.Restore();
        _effectPools.Push(effectName, effect);
    }

    /// <summary>An effect that waits to be placed and started, and goes back at the latest when the stage closes.</summary>
    public EffectIdentifier InstantiateEffect(string effectName)
    {
        var effect = Pop(effectName);
        _instantiatedObj.Add(effect);
        effect.Object.SetParent(Object);
        return effect;
    }

    /// <summary>Null when the effect is of another kind.</summary>
    public T? InstantiateEffect<T>(string effectName) where T : EffectIdentifier
    {
        var effect = Pop(effectName);
        _instantiatedObj.Add(effect);
        return effect as T;
    }

    /// <summary>For those who keep an effect longer than a stage lasts, and give it back themselves.</summary>
    public EffectIdentifier InstantiateEffectIndependent(string effectName) => Pop(effectName);

    public void Collect(EffectIdentifier effect)
    {
        _instantiatedObj.Remove(effect);
        TakeBack(effect);
    }

    /// <summary>Takes back what is still out.</summary>
    public void OnCloseGameScene()
    {
        foreach (var effect in _instantiatedObj) TakeBack(effect);
        _instantiatedObj.Clear();
    }

    public void OnReceiveMemoryWarning() { }

    protected override void OnCreated()
    {
        _effectPools = new SceneObjectDictionaryPool<string, EffectIdentifier>(DEFAULT_POOL_SIZE, Create);
        foreach (var (name, count) in _pooledEffects) Ready(name, count);
    }

    /// <summary>One that was attached to something may have gone with it.</summary>
    private void TakeBack(EffectIdentifier effect)
    {
        if (!effect.Exists()) return;
        effect.Object.IsActive = false;
        Push(effect.Object.Name.Replace(Copy, ""), effect);
    }

    private EffectIdentifier Create(string effectName)
    {
        var effect = QuentaResources.Effect<EffectIdentifier>(effectName) ?? CreateEmpty(effectName);
        effect.Object.IsActive = false;
        effect.Object.SetParent(Object);
        return effect;
    }

    /// <summary>A missing picture shouldn't end a game.</summary>
    private MissingEffect CreateEmpty(string effectName)
    {
        if (_missing.Add(effectName))
            Host.Log.Warning(this, $"There is no effect \"{effectName}\"; add it to content/templates/effect. Nothing is shown in its place.");
        return new SceneObject(effectName + Copy).Add<MissingEffect>();
    }
}
