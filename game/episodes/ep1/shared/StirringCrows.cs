namespace Lantern;

/// <summary>Crows that change their pose at random moments, one or two at a time.</summary>
public abstract class StirringCrows : Behaviour
{
    public List<SceneObject> crows = [];
    public List<Sprite> crowSprites = [];
    public float MinWaitTime = 2.5f;
    public float MaxWaitTime = 5;

    protected float RandomWait() => MinWaitTime + (MaxWaitTime - MinWaitTime) * World.Current.Random.NextSingle();

    protected void Stir()
    {
        if (crows.Count == 0 || crowSprites.Count == 0)
            return;
        var selectedCrow01 = World.Current.Random.Next(crows.Count);
        var selectedCrow02 = World.Current.Random.Next(crows.Count);
        PlayCrow(selectedCrow01);
        if (selectedCrow02 != selectedCrow01)
            PlayCrow(selectedCrow02);
    }

    /// <summary>Crows that have left the room are left in peace.</summary>
    protected virtual void PlayCrow(int number)
    {
        if (crows[number].OrNull()?.Get<SpriteRenderer>() is { } crow)
            crow.Sprite = crowSprites[World.Current.Random.Next(crowSprites.Count)];
    }
}
