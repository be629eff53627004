/*
 * Blends a sprite's colour towards a target in a routine that runs on the object itself. In finds
 * the object by name and needs a SpriteRenderer on it; if either is missing it only logs, and
 * Finished is not raised.
 */
namespace Lantern.Graphs;

/// <summary>Changes the colour of a named object's picture over a time.</summary>
[Palette("_QEV/Scene", "SCN0 Object Change Color")]
public sealed class Act_ChangeSpriteRendererColor : LatentNode
{
    public event GraphEventHandler? Finished;

    public bool Out => true;

    public void In(string SceneObjectName, Color color, float time)
    {
        if (SceneObjectName == "")
            GraphDebug.Log("no object name");
        else if (Lookup.Indexed(SceneObjectName) is not { } item)
            GraphDebug.Log("no object found with that name");
        else if (item.Get<SpriteRenderer>() is not { } picture)
            GraphDebug.Log("object has not sprite renderer");
        else
            item.StartRoutine(Change(picture, color, time));
    }

    IEnumerator<Wait?> Change(SpriteRenderer picture, Color target, float time)
    {
        var initial = picture.Color;
        // With a time of 2 and 0.5 left, the share is 1 - 0.25 = 0.75. A time of zero or less
        // skips the loop, so there is no division by zero.
        for (var left = time; left > 0; left -= World.Current.Step)
        {
            picture.Color = Color.Mix(initial, target, 1 - left / time);
            yield return Wait.Frame;
        }
        // The share stays below 1 inside the loop, so the exact target is set here.
        picture.Color = target;
        Finish(Finished);
    }
}
