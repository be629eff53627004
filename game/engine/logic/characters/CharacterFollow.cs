/*
 * Sends this object's character after another one. Start looks the other up by name and listens to
 * his OnTargetSet; Follow turns each target into a place beside it, and SetOut walks there after a
 * random wait. OnDestroy takes the listener off again.
 */
using System.Numerics;

namespace Lantern;

/// <summary>Walks after somebody, in the place beside him where he stood.</summary>
public sealed class CharacterFollow : Behaviour
{
    CharacterMovement? followMovement;
    CharacterMovement? selfMovement;

    /// <summary>His name.</summary>
    public string CharToFollow { get; set; } = "";

    /// <summary>Seconds until he sets out.</summary>
    public float MinWait { get; set; } = .2f;
    public float MaxWait { get; set; } = .8f;

    protected override void Start()
    {
        selfMovement = Get<CharacterMovement>();
        if (CharToFollow == "")
            return;
        if (GameManager.Instance.Characters.Find(CharToFollow) is not { } followed)
        {
            Log.Error($"Charcter Follow: Character {CharToFollow} not found!");
            return;
        }
        followMovement = followed.Get<CharacterMovement>();
        if (followMovement != null)
            followMovement.OnTargetSet += Follow;
    }

    protected override void OnDestroy()
    {
        if (followMovement != null)
            followMovement.OnTargetSet -= Follow;
    }

    void Follow(object? target)
    {
        // The offset is measured as both stand when the walk is accepted, before the wait: with
        // him at (2, 0), the other at (5, 0) and a target of (9, 1), he goes to (6, 1).
        var aside = Object.Position - followMovement!.Object.Position;
        StartRoutine(SetOut((Vector2)target! + new Vector2(aside.X, aside.Y)));
    }

    IEnumerator<Wait?> SetOut(Vector2 destPost)
    {
        yield return Wait.Seconds(float.Lerp(MinWait, MaxWait, World.Current.Random.NextSingle()));
        selfMovement?.SetDestination(destPost);
    }
}
