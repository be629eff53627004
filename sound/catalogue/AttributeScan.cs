/*
 * Searches this assembly by reflection for public static methods that carry a given attribute, and
 * pairs each with it.
 */
using System.Reflection;

namespace Lantern.Sound;

/// <summary>Finds the methods that carry an attribute.</summary>
static class AttributeScan
{
    /// <summary>
    /// The query is lazy, so each enumeration scans the types again; private methods are passed
    /// over silently, even with the attribute.
    /// </summary>
    public static IEnumerable<(T Card, MethodInfo Method)> Methods<T>()
        where T : Attribute =>
        from type in typeof(AttributeScan).Assembly.GetTypes()
        from method in type.GetMethods(BindingFlags.Static | BindingFlags.Public)
        let card = method.GetCustomAttribute<T>()
        where card != null
        select (card, method);
}
