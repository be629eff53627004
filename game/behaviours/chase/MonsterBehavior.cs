using System.Numerics;

namespace Lantern;

/// <summary>Comes after the player until it has him.</summary>
public sealed class MonsterBehavior : Behaviour
{
    CharacterMovement? movement;

    /// <summary>World units a frame, for one that needs no floor.</summary>
    public float MonsterSpeed { get; set; } = 1;

    /// <summary>How often it looks where he is now.</summary>
    public float RepathingFrequencySeconds { get; set; } = 1;

    static SceneObject? Player => GameManager.Instance.Logic?.PlayerCharacter.OrNull()?.Object;

    /// <summary>Told by what is part of it.</summary>
    public void OnPlayerReached()
    {
        Enabled = false;
        StopRoutines();
        movement?.AbortMovement();
    }

    protected override void Start() => StartRoutine(Chase());

    IEnumerator<Wait?> Chase()
    {
        while (Player == null)
            yield return Wait.Frame;
        movement = Get<CharacterMovement>();
        while (true)
        {
            if (Player is { } player)
                Follow(player.Position);
            yield return movement == null ? Wait.Frame : Wait.Seconds(RepathingFrequencySeconds);
        }
    }

    void Follow(Vector3 prey)
    {
        if (movement != null)
            movement.SetDestination(prey.X, prey.Y);
        else if (prey != Object.Position)
            Object.Position += Vector3.Normalize(prey - Object.Position) * MonsterSpeed;
    }
}
