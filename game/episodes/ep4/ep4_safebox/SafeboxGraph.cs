namespace Lantern.Graphs;

/// <summary>What the lock and its buttons share: the pictures of the nine digits.</summary>
public abstract class SafeboxGraph : Ep4RoomGraph
{
    public SceneObject? Sprite_1;
    public SceneObject? Sprite_2;
    public SceneObject? Sprite_3;
    public SceneObject? Sprite_4;
    public SceneObject? Sprite_5;
    public SceneObject? Sprite_6;
    public SceneObject? Sprite_7;
    public SceneObject? Sprite_8;
    public SceneObject? Sprite_9;

    /// <summary>Goes on with the digit that the flag holds, if it holds one.</summary>
    protected static void WithDigit([Names(Named.Asked)] string flag, Action<int> step) => ep4_switchTo9.To(step).In((int)MathF.Round(FlagNumberGet(flag)));

    protected void Show(SceneObject display, int digit)
    {
        SceneObject?[] digits = [Sprite_1, Sprite_2, Sprite_3, Sprite_4, Sprite_5, Sprite_6, Sprite_7, Sprite_8, Sprite_9];
        new ep4_changeSprite().In(display, digits[digit - 1]);
    }
}
