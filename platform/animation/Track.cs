using System.Numerics;

namespace Lantern.Platform;

/// <summary>One thing that a clip moves: a picture, a colour, a place, a switch, or a number of some behaviour.</summary>
public abstract class Track
{
    SceneObject? other;
    string path = "";

    /// <summary>Another object of the same scene.</summary>
    public Track On(SceneObject thing)
    {
        other = thing;
        return this;
    }

    /// <summary>An object below the animated one; in every copy it is the copy's own.</summary>
    public Track On(string below)
    {
        path = below;
        return this;
    }

    /// <summary>Goes evenly from value to value. What it writes to is a behaviour, or the object itself.</summary>
    public static Track Numbers<T>(Action<T, float> write, params IReadOnlyList<(float At, float Value)> keys)
        where T : class => new Keys<T, float>(write, float.Lerp, keys);

    /// <inheritdoc cref="Numbers"/>
    public static Track Colors<T>(Action<T, Color> write, params IReadOnlyList<(float At, Color Value)> keys)
        where T : class => new Keys<T, Color>(write, Color.Mix, keys);

    /// <inheritdoc cref="Numbers"/>
    public static Track Vectors<T>(Action<T, Vector3> write, params IReadOnlyList<(float At, Vector3 Value)> keys)
        where T : class => new Keys<T, Vector3>(write, Vector3.Lerp, keys);

    /// <summary>Changes at once from value to value: pictures, switches.</summary>
    public static Track Steps<T, TValue>(Action<T, TValue> write, params IReadOnlyList<(float At, TValue Value)> keys)
        where T : class => new Keys<T, TValue>(write, null, keys);

    internal void Play(SceneObject animated, float time)
    {
        var target = other ?? (path == "" ? animated : animated.Child(path));
        if (target.OrNull() is { } living)
            Write(living, time);
    }

    protected abstract void Write(SceneObject target, float time);

    sealed class Keys<T, TValue>(Action<T, TValue> write, Func<TValue, TValue, float, TValue>? between, IReadOnlyList<(float At, TValue Value)> keys) : Track
        where T : class
    {
        protected override void Write(SceneObject target, float time)
        {
            if ((target as T ?? target.Get<T>()) is { } part)
                write(part, ValueAt(time));
        }

        TValue ValueAt(float time)
        {
            var next = 0;
            while (next < keys.Count && keys[next].At <= time)
                next++;
            if (next == 0)
                return keys[0].Value;
            var (from, value) = keys[next - 1];
            if (next == keys.Count || between == null)
                return value;
            var (to, following) = keys[next];
            return between(value, following, (time - from) / (to - from));
        }
    }
}
