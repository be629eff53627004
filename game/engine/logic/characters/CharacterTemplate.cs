namespace Lantern;

/// <summary>Someone whom rooms can spawn.</summary>
/// <param name="name">What graphs spawn.</param>
/// <param name="characterName">Whom graphs then speak to.</param>
public sealed class CharacterTemplate(string name, string characterName, Figure figure)
{
    AnimatorController? repertoire;

    /// <summary>How tall he is with his hat.</summary>
    float? crown;

    public string Name => name;
    public string CharacterName => characterName;
    public Figure Figure => figure;

    /// <summary>What he does beside what everybody does.</summary>
    public IReadOnlyList<Move> Moves { get; init; } = [];

    /// <summary>In how many pictures he takes a step with each leg: the more, the slower he walks.</summary>
    public int Paces { get; init; } = 8;

    /// <summary>The player never plays him, and areas that wait for the player don't notice him.</summary>
    public bool IsExtra { get; init; }

    /// <summary>The colour of what he says.</summary>
    public Color Voice { get; init; } = UiColors.Cream;

    /// <summary>He keeps his x, or his y, wherever he is sent.</summary>
    public bool LockX { get; init; }
    public bool LockY { get; init; }

    /// <summary>The operation that his walk calls whenever a foot comes down.</summary>
    public string Footstep { get; init; } = nameof(CharacterMovement.AnimEvent_Footstep);

    /// <summary>What else belongs to him: a light in his hand, a shadow that goes with him.</summary>
    public Action<SceneObject>? Brings { get; init; }

    /// <summary>His drawings are made once for all that look like him.</summary>
    public AnimatorController Repertoire => repertoire ??= new CharacterAnimationBuilder(figure, Paces, Footstep).Teach(Moves);

    /// <summary>As a copy of him comes into a room.</summary>
    public SceneObject Make()
    {
        var person = new SceneObject($"{name}(Clone)") { Tag = IsExtra ? "" : "Hero", Layer = IsExtra ? "Extra" : "Player" };
        Dress(person);
        person.Add(new RigidBody());
        person.Add(new BoxCollider { Size = new(.6f, .16f) });
        if (!IsExtra)
            person.Add(new CharacterPlayerController());
        AddBelow(person, "step_interaction", new CircleCollider { Radius = .05f });
        var overhead = AddBelow(person, "GlobePosition", new HeadAnchor { Height = (crown ??= figure.Draw(Pose.Idle, false).Bounds().Height) / Sprite.Unit });
        person.Add(
            new DialogActor
            {
                ActorName = characterName,
                ActorColor = Voice,
                GlobePosition = overhead,
            }
        );
        Brings?.Invoke(person);
        return person;
    }

    /// <summary>His looks and his legs, for an object that has a place already.</summary>
    /// <param name="idle">How he stands there, when not like everybody.</param>
    public void Dress(SceneObject person, Facing to = Facing.Right, Pose? idle = null)
    {
        person.Add(new Character { CharacterName = characterName, Voice = Voice });
        person.Add(
            new SpriteRenderer
            {
                Stands = true,
                SortingLayer = SortingLayers.Characters,
                Material = Material.ForCharacters,
            }
        );
        var movements = idle is { } pose ? new CharacterAnimationBuilder(figure, Paces, Footstep).Teach([.. Moves, new("Idle", 1, pose)]) : Repertoire;
        var animator = person.Add(new Animator { Controller = movements });
        animator.SetFloat("x", to is Facing.Left or Facing.AwayLeft ? -1 : 1);
        animator.SetFloat("y", to is Facing.AwayRight or Facing.AwayLeft ? 1 : -1);
        person.Add(new PathAgent { Speed = CharacterAnimationBuilder.WalkSpeed(Paces) * figure.Height / 400, Slant = 1.6f });
        person.Add(new CharacterMovement { LockX = LockX, LockY = LockY });
        person.Add(new AudioSource());
    }

    static SceneObject AddBelow(SceneObject person, string name, Behaviour part)
    {
        var child = new SceneObject(name);
        child.Add(part);
        child.SetParent(person, keepsPlace: false);
        return child;
    }
}
