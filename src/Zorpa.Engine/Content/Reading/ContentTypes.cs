/*
 * Looks classes up by their simple names, without namespace, in the engine's assembly first and
 * then in the host's. The lookup of each assembly is built once and shared by all instances, while
 * the list of assemblies belongs to one instance.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Zorpa.Engine;

/// <summary>The classes that content can name: those of the engine and of the host's assemblies.</summary>
internal sealed class ContentTypes(HostSettings settings)
{
    private static readonly ConcurrentDictionary<Assembly, ILookup<string, Type>> ByName = new();

    /// <summary>
    /// The order matters: where two classes share a name and both fit, the engine's is found.
    /// </summary>
    private readonly Assembly[] _assemblies = [typeof(ContentTypes).Assembly, .. settings.Assemblies];

    /// <summary>The class of that name that fits.</summary>
    public Type? Find(string name, Func<Type, bool> fits) =>
        _assemblies.SelectMany(assembly => NamesOf(assembly)[name]).FirstOrDefault(type => CanBeMade(type) && fits(type));

    public IEnumerable<string> Names(Func<Type, bool> fits) =>
        _assemblies.SelectMany(assembly => NamesOf(assembly)).Where(types => types.Any(type => CanBeMade(type) && fits(type))).Select(types => types.Key);

    private static ILookup<string, Type> NamesOf(Assembly assembly) =>
        ByName.GetOrAdd(assembly, static assembly => assembly.GetTypes().ToLookup(type => type.Name));

    /// <summary>
    /// A private parameterless constructor is enough, as AuthoredType.Create calls those too.
    /// </summary>
    public static bool CanBeMade(Type type) =>
        type is { IsClass: true, IsAbstract: false, ContainsGenericParameters: false }
        && type.GetConstructor(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, []) is not null;
}
