/*
 * Finds the members marked as authored by reflection and keeps one table of them for each type,
 * shared by all threads. Of builds the table on first use; its constructor makes a sample object,
 * whose initial values help to decide what content must fill in. Copy walks the same table, so
 * members without the mark keep what the constructor gave them.
 */
using System.Collections.Concurrent;
using System.Reflection;
using System.Text.Json;

namespace Zorpa.Engine;

/// <summary>What content may write about a component or another part. Worked out once a type.</summary>
internal sealed class AuthoredType
{
    private const BindingFlags Own =
        BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly ConcurrentDictionary<Type, AuthoredType> Known = new();

    private readonly Dictionary<string, AuthoredMember> _members = [];

    private AuthoredType(Type type)
    {
        Type = type;
        var sample = Create();
        var nullability = new NullabilityInfoContext();
        foreach (var member in MembersOf(type)) Add(member, sample, nullability);
    }

    public Type Type { get; }
    public IReadOnlyDictionary<string, AuthoredMember> Members => _members;

    public static AuthoredType Of(Type type) => Known.GetOrAdd(type, static type => new AuthoredType(type));

    /// <summary>Whether the type has authored members at all.</summary>
    public static bool Has(Type type) => MembersOf(type).Any();

    public object Create() => Activator.CreateInstance(Type, nonPublic: true)!;

    /// <summary>Another one as if content had written it like this one is now.</summary>
    public object Copy(object part)
    {
        var copy = Create();
        foreach (var member in _members.Values)
        {
            var value = member.Get(part);
            // Equal values are skipped, so their setters don't run. What is set is the same
            // reference, not a deep copy.
            if (!Equals(value, member.Get(copy))) member.Set(copy, value);
        }
        return copy;
    }

    /// <summary>Private members of base classes too, those of the class itself first.</summary>
    private static IEnumerable<MemberInfo> MembersOf(Type type)
    {
        // Reflection on a derived class leaves out private members of its bases, so each level is
        // asked for its own.
        for (var declaring = type; declaring is not null; declaring = declaring.BaseType)
            foreach (var member in declaring.GetMembers(Own))
                if (member.IsDefined(typeof(AuthoredAttribute))) yield return member;
    }

    private void Add(MemberInfo member, object sample, NullabilityInfoContext nullability)
    {
        var name = member.GetCustomAttribute<AuthoredAttribute>()!.Name
            ?? JsonNamingPolicy.CamelCase.ConvertName(member.Name.TrimStart('_'));
        // A reference that the constructor leaves null is required unless declared nullable: a
        // string starting as "" is optional, one starting as null! is required. Value types never
        // are.
        var isMissing = !AuthoredMember.TypeOf(member).IsValueType && AuthoredMember.Read(member, sample) is null;
        // The derived class comes first, so its member wins over one of the same name in a base
        // class.
        _members.TryAdd(name, new AuthoredMember(member, name, isMissing && !MayBeNull(member, nullability)));
    }

    private static bool MayBeNull(MemberInfo member, NullabilityInfoContext nullability)
    {
        var info = member is FieldInfo field ? nullability.Create(field) : nullability.Create((PropertyInfo)member);
        return info.WriteState != NullabilityState.NotNull;
    }
}
