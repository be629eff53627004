namespace Lantern;

/// <summary>Someone whom rooms can spawn.</summary>
/// <param name="Name">What graphs spawn.</param>
/// <param name="CharacterName">Whom graphs then speak to.</param>
public sealed record CharacterTemplate(string Name, string CharacterName, Figure Figure)
{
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

    /// <summary>Made anew for each who asks, so that what one of them learns is his alone; the drawings are shared.</summary>
    public AnimatorController Repertoire => new CharacterAnimationBuilder(Figure, Paces, Footstep).Teach(Moves);

    /// <summary>The same person under the names that an episode's graphs use.</summary>
    public CharacterTemplate As(string name, string characterName) => this with { Name = name, CharacterName = characterName };

    /// <summary>The same person with more movements; one of a name that he knows takes its place.</summary>
    public CharacterTemplate Knowing(params ReadOnlySpan<Move> more) => this with { Moves = [.. Moves, .. more] };

    /// <summary>As a copy of him comes into a room.</summary>
    public SceneObject Make()
    {
        var person = new SceneObject($"{Name}(Clone)") { Tag = IsExtra ? "" : "Hero", Layer = IsExtra ? "Extra" : "Player" };
        Dress(person);
        person.Add(new RigidBody());
        person.Add(new BoxCollider { Size = new(.6f, .16f) });
        if (!IsExtra)
            person.Add(new CharacterPlayerController());
        AddBelow(person, "step_interaction", new CircleCollider { Radius = .05f }).Layer = "Feet";
        var overhead = AddBelow(person, "GlobePosition", new HeadAnchor { Height = Figure.Draw(Pose.Idle).Bounds().Height / Sprite.Unit });
        person.Add(
            new DialogActor
            {
                ActorName = CharacterName,
                ActorColor = Voice,
                GlobePosition = overhead,
            }
        );
        Brings?.Invoke(person);
        return person;
    }

    /// <summary>His name, his looks and his legs, for an object that has a place already.</summary>
    public void Dress(SceneObject person, Facing to = Facing.Right)
    {
        person.Add(new Character { CharacterName = CharacterName, Voice = Voice });
        LendLooks(person, to);
        person.Add(new PathAgent { Speed = CharacterAnimationBuilder.WalkSpeed(Paces) * Figure.Height / Figure.Tall, Slant = 1.6f });
        person.Add(new CharacterMovement { LockX = LockX, LockY = LockY });
        person.Add(new AudioSource());
    }

    /// <summary>Only his looks and movements: no graph takes that object for him.</summary>
    public void LendLooks(SceneObject person, Facing to)
    {
        person.Add(
            new SpriteRenderer
            {
                Stands = true,
                SortingLayer = SortingLayers.Characters,
                Material = Material.ForCharacters,
            }
        );
        var animator = person.Add(new Animator { Controller = Repertoire });
        animator.SetFloat("x", to is Facing.Left or Facing.AwayLeft ? -1 : 1);
        animator.SetFloat("y", to is Facing.AwayRight or Facing.AwayLeft ? 1 : -1);
    }

    static SceneObject AddBelow(SceneObject person, string name, Behaviour part)
    {
        var child = new SceneObject(name);
        child.Add(part);
        child.SetParent(person, keepsPlace: false);
        return child;
    }
}
