/*
 * Copies a scene object and all below it in two passes that share one map from originals to twins.
 * CopyTree builds the objects and behaviours and fills the map; CopyValues then sets the public
 * members, with Translate replacing references into the branch by their twins. Objects outside the
 * branch stay shared. MembersOf works out once per type which members are copied.
 */
using System.Collections;
using System.Reflection;

namespace Lantern.Platform;

/// <summary>Copies a branch of scene objects with what the scene says of their behaviours. What a behaviour keeps for itself starts anew.</summary>
static class Copier
{
    static readonly Dictionary<Type, MemberInfo[]> members = [];

    public static SceneObject Copy(SceneObject original)
    {
        var copies = new Dictionary<object, object>(ReferenceEqualityComparer.Instance);
        var copy = CopyTree(original, copies);
        // Values wait until the whole tree exists, since a behaviour may refer to one that is
        // created later, as a ScrollView does to a Bar among its children.
        foreach (var (from, to) in copies)
        {
            if (from is Behaviour behaviour)
                CopyValues(behaviour, to, copies);
        }
        return copy;
    }

    static SceneObject CopyTree(SceneObject original, Dictionary<object, object> copies)
    {
        var copy = new SceneObject(original.Name)
        {
            Tag = original.Tag,
            Layer = original.Layer,
            Active = original.Active,
            LocalPosition = original.LocalPosition,
            LocalRotation = original.LocalRotation,
            LocalScale = original.LocalScale,
        };
        copies.Add(original, copy);
        foreach (var behaviour in original.Behaviours)
        {
            // The type needs a constructor without parameters, public or not, or this throws.
            var twin = (Behaviour)Activator.CreateInstance(behaviour.GetType(), nonPublic: true)!;
            copies.Add(behaviour, copy.Add(twin));
            twin.Enabled = behaviour.Enabled;
        }
        foreach (var child in original.Children)
            CopyTree(child, copies).SetParent(copy, keepsPlace: false);
        return copy;
    }

    static void CopyValues(Behaviour original, object copy, Dictionary<object, object> copies)
    {
        // Properties go through their setters, with all effects: ScrollBar.Value moves the copy's
        // knob if Knob is already set.
        foreach (var member in MembersOf(original.GetType()))
        {
            if (member is PropertyInfo property)
                property.SetValue(copy, Translate(property.GetValue(original), copies));
            else if (member is FieldInfo field)
                field.SetValue(copy, Translate(field.GetValue(original), copies));
        }
    }

    /// <summary>Lists are copied, with what they hold.</summary>
    static object? Translate(object? value, Dictionary<object, object> copies)
    {
        if (value == null || copies.TryGetValue(value, out var copy))
            return value == null ? null : copies[value];
        if (value is Array array)
        {
            // The clone still holds the original's elements; they are translated in place only
            // where the array has one dimension.
            var twin = (Array)array.Clone();
            for (var i = 0; twin.Rank == 1 && i < twin.Length; i++)
                twin.SetValue(Translate(twin.GetValue(i), copies), i);
            return twin;
        }
        // Only an exact List<T> is rebuilt; other collections, plain objects and delegates are
        // handed over as they are, shared with the original.
        if (value is not IList list || !value.GetType().IsGenericType || value.GetType().GetGenericTypeDefinition() != typeof(List<>))
            return value;
        var items = (IList)Activator.CreateInstance(value.GetType())!;
        foreach (var item in list)
            items.Add(Translate(item, copies));
        return items;
    }

    /// <summary>Hooks that are set while the game runs stay with the original; those that belong to the plan can only be set there.</summary>
    static MemberInfo[] MembersOf(Type type)
    {
        if (members.TryGetValue(type, out var known))
            return known;
        var fields = type.GetFields(BindingFlags.Public | BindingFlags.Instance).Where(field => !field.IsInitOnly && !IsHook(field.FieldType));
        var properties = type.GetProperties(BindingFlags.Public | BindingFlags.Instance).Where(IsSaidByScene);
        return members[type] = [.. fields, .. properties];
    }

    /// <summary>
    /// A delegate property counts only if its setter is init, which the compiler marks with
    /// IsExternalInit: Slider.Change is copied. Enabled is left out because CopyTree has set it.
    /// </summary>
    static bool IsSaidByScene(PropertyInfo property) =>
        property.SetMethod is { IsPublic: true } set
        && property.GetMethod is { IsPublic: true }
        && property.GetIndexParameters().Length == 0
        && property.Name != nameof(Behaviour.Enabled)
        && (
            !IsHook(property.PropertyType) || set.ReturnParameter.GetRequiredCustomModifiers().Contains(typeof(System.Runtime.CompilerServices.IsExternalInit))
        );

    static bool IsHook(Type type) => type.IsAssignableTo(typeof(Delegate));
}
