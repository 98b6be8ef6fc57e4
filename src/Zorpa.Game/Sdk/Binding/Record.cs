using System.Reflection;

namespace Zorpa.Sdk;

/// <summary>
/// What game and platform hand each other. A copy is one through and through: changing it changes nothing of the other.
/// </summary>
public abstract class Record<T> : IRecord where T : Record<T>
{
    /// <summary>Takes over all that another one says.</summary>
    public T CopyData(T rhs)
    {
        foreach (var field in IRecord.FieldsOf(rhs.GetType()))
            if (field.DeclaringType!.IsInstanceOfType(this)) field.SetValue(this, Copies.Of(field.GetValue(rhs)));
        return (T)this;
    }

    public bool Equals(T? other) =>
        other is not null && other.GetType() == GetType()
        && IRecord.FieldsOf(GetType()).All(field => Copies.AreEqual(field.GetValue(this), field.GetValue(other)));

    public bool OpNotEqual(T? other) => !Equals(other);

    public override bool Equals(object? other) => Equals(other as T);

    /// <summary>Records change, so none may be looked up by what it says.</summary>
    public override int GetHashCode() => throw new NotSupportedException($"{GetType().Name} can't be a key.");

    object IRecord.Copy()
    {
        var copy = (Record<T>)MemberwiseClone();
        copy.CopyData((T)this);
        return copy;
    }
}

/// <summary>Any record, for those who copy without knowing what.</summary>
internal interface IRecord
{
    object Copy();

    static IEnumerable<FieldInfo> FieldsOf(Type? type)
    {
        for (; type is not null; type = type.BaseType)
            foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                yield return field;
    }
}
