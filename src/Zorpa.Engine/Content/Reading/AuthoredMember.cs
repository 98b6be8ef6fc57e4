/*
 * Lets a reflected field or property be typed, read and written alike, so that callers need not
 * know which of the two it is.
 */
using System.Reflection;

namespace Zorpa.Engine;

/// <summary>A field or property that content fills.</summary>
internal sealed class AuthoredMember(MemberInfo member, string name, bool isRequired)
{
    /// <summary>
    /// Worked out at the first Set. A property without a setter can therefore still be listed and
    /// read; only writing to it throws.
    /// </summary>
    private readonly Lazy<Action<object, object?>> _set = new(() => SetterOf(member));

    public string Name => name;
    public Type Type { get; } = TypeOf(member);
    public bool IsRequired => isRequired;

    public void Set(object target, object? value) => _set.Value(target, value);

    public object? Get(object target) => Read(member, target);

    public static object? Read(MemberInfo member, object target) =>
        member is FieldInfo field ? field.GetValue(target) : ((PropertyInfo)member).GetValue(target);

    public static Type TypeOf(MemberInfo member) =>
        member is FieldInfo field ? field.FieldType : ((PropertyInfo)member).PropertyType;

    private static Action<object, object?> SetterOf(MemberInfo member)
    {
        if (member is FieldInfo field) return field.SetValue;
        // A private setter will do, and the invoker is kept for all later calls.
        var setter = MethodInvoker.Create(((PropertyInfo)member).GetSetMethod(nonPublic: true)
            ?? throw new InvalidOperationException($"{member.DeclaringType!.Name}.{member.Name} needs a setter to be authored."));
        return (target, value) => setter.Invoke(target, value);
    }
}
