namespace Lantern.Rooms;

/// <summary>Back from the town, he finds the manor at night.</summary>
static class ManorNight
{
    const float Depth = .55f;

    /// <param name="sheet">It lies over the whole view.</param>
    public static Cue Over(ObjectBuilder sheet)
    {
        sheet.Object.Get<SpriteRenderer>()!.Color = new(.01f, .03f, .12f, 0);
        return sheet.Cue.Fades(_ => GameManager.Instance.Flags.GetFlagBool("RIZADAVU_GET_ILL") ? Depth : 0);
    }
}
