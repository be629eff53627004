using System.Numerics;

namespace Lantern.Platform;

/// <summary>Small pictures that rise, fall or drift from its object's place, and fade.</summary>
public sealed class ParticleEmitter : Renderer
{
    /// <summary>Its own: what only the eye sees must not change how a game goes on.</summary>
    readonly Random chance = new(1893);

    readonly List<Particle> particles = [];
    float due;

    public readonly record struct Particle(Vector2 Place, Vector2 Speed, float Age);

    public Sprite? Sprite { get; set; }

    /// <summary>Switched off, no new ones come, and those in the air live on.</summary>
    public bool Emits { get; set; } = true;

    /// <summary>New ones in a second.</summary>
    public float Rate { get; set; } = 10;

    /// <summary>How long each is seen.</summary>
    public float Seconds { get; set; } = 2;

    /// <summary>How far round the place they begin.</summary>
    public Vector2 Spread { get; set; }

    /// <summary>Units in a second.</summary>
    public Vector2 Speed { get; set; } = new(0, 1);

    /// <summary>How much the speed of one differs from that of another.</summary>
    public Vector2 Scatter { get; set; } = new(.2f, .2f);

    /// <summary>What is added to the speed in a second.</summary>
    public Vector2 Pull { get; set; }

    /// <summary>How large they are when they come and when they go.</summary>
    public (float From, float To) Size { get; set; } = (1, 1);

    public IReadOnlyList<Particle> Particles => particles;

    public override Bounds Bounds
    {
        get
        {
            var place = Place;
            var bounds = new Bounds(place - Spread, place + Spread);
            foreach (var particle in particles)
                bounds = new(Vector2.Min(bounds.Min, particle.Place), Vector2.Max(bounds.Max, particle.Place));
            return bounds;
        }
    }

    Vector2 Place => new(Object.Position.X, Object.Position.Y);

    public void Stop() => Emits = false;

    public float SizeOf(in Particle particle) => Size.From + (Size.To - Size.From) * particle.Age / Seconds;

    /// <summary>They come quickly and go slowly.</summary>
    public float AlphaOf(in Particle particle)
    {
        var age = particle.Age / Seconds;
        return Math.Clamp(MathF.Min(age * 8, (1 - age) * 1.6f), 0, 1);
    }

    /// <summary>It has been raining before the player came.</summary>
    protected internal override void Start()
    {
        const float stride = .1f;
        for (var past = 0f; Emits && past < Seconds; past += stride)
            Pass(stride);
    }

    protected internal override void Update() => Pass(World.Current.Step);

    void Pass(float step)
    {
        for (var i = particles.Count - 1; i >= 0; i--)
        {
            var (place, speed, age) = particles[i];
            if (age + step >= Seconds)
                particles.RemoveAt(i);
            else
                particles[i] = new(place + speed * step, speed + Pull * step, age + step);
        }
        due = Emits ? due + Rate * step : 0;
        for (; due >= 1; due--)
            particles.Add(new(Place + Spread * Any(), Speed + Scatter * Any(), 0));
    }

    Vector2 Any() => new(chance.NextSingle() * 2 - 1, chance.NextSingle() * 2 - 1);
}
