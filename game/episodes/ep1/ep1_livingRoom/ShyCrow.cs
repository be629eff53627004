using System.Numerics;

namespace Lantern;

/// <summary>A crow on the floor: it flutters aside for whoever comes too near, and back to its place when he has gone.</summary>
public sealed class ShyCrow : Behaviour
{
    const float Reach = .9f;
    const float Leap = 1.3f;
    const float Seconds = .55f;

    public List<Sprite> Beats = [];

    Vector3 home;
    Vector3 from;
    Vector3 to;
    float time = Seconds;
    Sprite? standing;

    protected override void Start() => home = from = to = Object.Position;

    protected override void Update()
    {
        if (Object.Get<SpriteRenderer>() is not { Enabled: true } picture || GameManager.Instance.Logic?.PlayerCharacter.OrNull() is not { } player)
            return;
        if (time < Seconds)
        {
            Fly(picture);
            return;
        }
        var away = home.X < player.Object.Position.X ? -Leap : Leap;
        var isCrowded = IsNear(home, player.Object.Position);
        if (isCrowded == (to == home))
            SetOff(isCrowded ? home + new Vector3(away, 0, 0) : home, picture);
    }

    static bool IsNear(Vector3 place, Vector3 other) => MathF.Abs(place.X - other.X) < Reach && MathF.Abs(place.Y - other.Y) < Reach;

    void SetOff(Vector3 place, SpriteRenderer picture)
    {
        (from, to, time, standing) = (to, place, 0, picture.Sprite);
        GameManager.Instance.Audio.PlaySfx("FX_CROW_WINGS", null, null, false, null);
    }

    void Fly(SpriteRenderer picture)
    {
        time += World.Current.Step;
        var part = MathF.Min(1, time / Seconds);
        Object.Position = Vector3.Lerp(from, to, part) + new Vector3(0, 1.6f * part * (1 - part), 0);
        picture.Sprite = part < 1 ? Beats[(int)(time * 14) % Beats.Count] : standing;
    }
}
