using SkiaSharp;

namespace Lantern.Letters.Drawing;

/// <summary>Punctuation, quotes, dashes and signs.</summary>
sealed class Punctuation : GlyphBuilder
{
    public Punctuation(FaceMetrics cast)
        : base(cast) =>
        Letters = new Dictionary<char, Action>
        {
            ['.'] = () => Stop(0),
            [','] = () => Comma(0, 0),
            [':'] = Colon,
            [';'] = Semicolon,
            ['…'] = Ellipsis,
            ['·'] = () => Dot(0, X * 0.5f, Size),
            ['!'] = () => Exclamation(1),
            ['¡'] = () => Exclamation(-1),
            ['?'] = () => Question(1),
            ['¿'] = () => Question(-1),
            ['\''] = () => Tick(0),
            ['"'] = () =>
            {
                Tick(0);
                Tick(Size * 1.35f);
            },
            ['’'] = () => Comma(0, Top),
            ['‘'] = () => Turned(0, Top),
            ['‚'] = () => Comma(0, 0),
            ['”'] = () => Pair(Comma, Top),
            ['“'] = () => Pair(Turned, Top),
            ['„'] = () => Pair(Comma, 0),
            ['‹'] = () => Angle(0, -1),
            ['›'] = () => Angle(0, 1),
            ['«'] = () =>
            {
                Angle(0, -1);
                Angle(W(130), -1);
            },
            ['»'] = () =>
            {
                Angle(0, 1);
                Angle(W(130), 1);
            },
            ['-'] = () => Dash(W(210)),
            ['\u00AD'] = () => Dash(W(210)),
            ['‑'] = () => Dash(W(210)),
            ['–'] = () => Dash(500),
            ['—'] = () => Dash(860),
            ['−'] = () => Dash(W(420)),
            ['_'] = () => Pen.Box(0, -120, 500, -120 + Cast.Bar),
            ['('] = () => Bracket(0, 1),
            [')'] = () => Bracket(W(170), -1),
            ['['] = () => Square(1),
            [']'] = () => Square(-1),
            ['{'] = () => Brace(1),
            ['}'] = () => Brace(-1),
            ['/'] = () => Slant(0, -120, W(300), H + 60, T * 1.3f),
            ['\\'] = () => Slant(W(300), -120, 0, H + 60, T * 1.3f),
            ['|'] = () => Pen.Box(0, -200, T * 1.2f, H + 80),
            ['¦'] = BrokenBar,
            ['&'] = Ampersand,
            ['@'] = AtSign,
            ['#'] = Hash,
            ['%'] = Percent,
            ['*'] = Star,
            ['§'] = Section,
            ['¶'] = Pilcrow,
            ['†'] = Dagger,
            ['+'] = Plus,
            ['±'] = () =>
            {
                Plus();
                Pen.Box(0, 0, W(420), Line);
            },
            ['='] = Equal,
            ['×'] = Times,
            ['÷'] = Divide,
            ['<'] = () => Less(1),
            ['>'] = () => Less(-1),
            ['¬'] = Not,
            ['~'] = Wave,
            ['^'] = Caret,
            ['°'] = () => Round(0, W(220), H - W(210), H + O, T * 1.2f, T, T),
            ['•'] = () => Dot(0, X * 0.52f, Size * 2),
            ['£'] = Pound,
            ['€'] = Euro,
        };

    protected override Dictionary<char, Action> Letters { get; }

    float Size => S * 1.3f;
    float Top => (Cast.OnlyCapitals ? H + O : Cast.Ascender) - Size * 0.94f;
    float Line => T * 1.2f;

    void Stop(float x) => Dot(x, Size / 2 - O, Size);

    void Comma(float x, float y)
    {
        var s = Size;
        Pen.Piece(
            P(x - s * 0.42f, y + s * 0.86f),
            P(x + s * 0.3f, y + s * 0.94f),
            P(x + s * 0.52f, y + s * 0.5f),
            P(x + s * 0.3f, y - s * 0.2f),
            P(x - s * 0.24f, y - s * 0.95f),
            P(x - s * 0.42f, y - s * 0.8f),
            P(x - s * 0.02f, y - s * 0.06f),
            P(x - s * 0.48f, y + s * 0.22f)
        );
    }

    void Turned(float x, float y)
    {
        var s = Size;
        Pen.Piece(
            P(x + s * 0.42f, y - s * 0.86f),
            P(x - s * 0.3f, y - s * 0.94f),
            P(x - s * 0.52f, y - s * 0.5f),
            P(x - s * 0.3f, y + s * 0.2f),
            P(x + s * 0.24f, y + s * 0.95f),
            P(x + s * 0.42f, y + s * 0.8f),
            P(x + s * 0.02f, y + s * 0.06f),
            P(x + s * 0.48f, y - s * 0.22f)
        );
    }

    void Pair(Action<float, float> mark, float y)
    {
        mark(0, y);
        mark(Size * 1.4f, y);
    }

    void Tick(float x) => Pen.Piece(P(x + Size * 0.22f, H * 0.64f), P(x + Size * 0.62f, H * 0.64f), P(x + Size * 0.9f, H + O), P(x - Size * 0.06f, H + O));

    void Colon()
    {
        Stop(0);
        Dot(0, X - Size / 2, Size);
    }

    void Semicolon()
    {
        Comma(0, 0);
        Dot(0, X - Size / 2, Size);
    }

    void Ellipsis()
    {
        for (var i = 0; i < 3; i++)
            Stop(i * W(240));
    }

    void Exclamation(float up)
    {
        float Y(float y) => up > 0 ? y : X - y;
        Dot(0, Y(Size / 2 - O), Size);
        Pen.Piece(P(-T * 0.5f, Y(H * 0.27f)), P(T * 0.5f, Y(H * 0.27f)), P(Size * 0.56f, Y(H + O)), P(-Size * 0.56f, Y(H + O)));
    }

    void Question(float up)
    {
        float Y(float y) => up > 0 ? y : X - y;
        float Way(float way) => up > 0 ? way : way + 180;
        float Q(float x) => up > 0 ? x : W(330) - x;
        Dot(Q(W(150)), Y(Size / 2 - O), Size);
        Pen.Stroke(
            At(Q(W(30)), Y(H * 0.77f), Way(82), T * 1.6f),
            At(Q(W(165)), Y(H + O - T * 0.6f), Way(0), T * 1.2f),
            At(Q(W(330) - S / 2), Y(H * 0.74f), Way(270), S),
            At(Q(W(190)), Y(H * 0.45f), Way(222), T * 1.4f),
            At(Q(W(150)), Y(H * 0.25f), Way(270), T)
        );
    }

    void Angle(float x, float side)
    {
        var (near, far) = side > 0 ? (x + W(120), x) : (x, x + W(120));
        var wide = side * T * 1.5f;
        Pen.Piece(
            P(far, X * 0.14f),
            P(near, X * 0.47f),
            P(far, X * 0.8f),
            P(far - wide * 0.3f, X * 0.74f),
            P(near - wide, X * 0.47f),
            P(far - wide * 0.3f, X * 0.2f)
        );
    }

    void Dash(float length) => Pen.Box(0, X * 0.47f, length, X * 0.47f + Line * 1.1f);

    void Bracket(float x, float side) =>
        Pen.Stroke(
            At(x + side * W(170), H + 70, side > 0 ? 220 : 320, T * 0.9f),
            At(x + S * 0.45f * side, H * 0.42f, 270, S * 0.9f),
            At(x + side * W(170), -160, side > 0 ? 320 : 220, T * 0.9f)
        );

    void Square(float side)
    {
        var (back, tip) = side > 0 ? (0f, W(150)) : (W(150), 0f);
        Pen.Piece(
            P(back, -150),
            P(tip, -150),
            P(tip, -150 + T),
            P(back + side * S * 0.75f, -150 + T),
            P(back + side * S * 0.75f, H + 60 - T),
            P(tip, H + 60 - T),
            P(tip, H + 60),
            P(back, H + 60)
        );
    }

    void Brace(float side)
    {
        float Q(float x) => side > 0 ? x : W(210) - x;
        var middle = H * 0.42f;
        var (left, right) = side > 0 ? (180f, 0f) : (0f, 180f);
        Pen.Stroke(At(Q(W(210)), H + 60 - T / 2, left, T), At(Q(W(110)), H * 0.78f, 270, S * 0.8f), At(Q(0), middle, left, T));
        Pen.Stroke(At(Q(0), middle, right, T), At(Q(W(110)), H * 0.06f, 270, S * 0.8f), At(Q(W(210)), -150 + T / 2, right, T));
    }

    void BrokenBar()
    {
        Pen.Box(0, -200, T * 1.2f, H * 0.3f);
        Pen.Box(0, H * 0.5f, T * 1.2f, H + 80);
    }

    void Ampersand()
    {
        Pen.Ring(
            At(W(268), H + O - T * 0.55f, 180, T * 1.1f),
            At(W(128) + S * 0.42f, H * 0.77f, 270, S * 0.84f),
            At(W(262), H * 0.535f, 28, T * 1.1f),
            At(W(398) - S * 0.36f, H * 0.79f, 90, S * 0.72f)
        );
        Pen.Stroke(
            At(W(128) + S * 0.42f, H * 0.78f, 270, S * 0.84f),
            At(W(300), H * 0.39f, 310, S * 1.1f),
            At(W(560), B * 0.9f, 322, S * 1.05f),
            At(W(690), B * 0.6f, 20, B * 0.8f)
        );
        Pen.Stroke(
            At(W(262), H * 0.545f, 208, T),
            At(S * 0.52f, H * 0.235f, 270, S * 1.04f),
            At(W(236), -O + B * 0.6f, 0, B * 1.2f),
            At(W(540), H * 0.34f, 76, T),
            At(W(566), H * 0.52f, 84, T)
        );
        Pen.Box(W(500), H * 0.5f, W(650), H * 0.5f + Cast.Bar * 0.9f);
    }

    void AtSign()
    {
        Round(W(230), W(540), H * 0.14f, H * 0.62f, S * 0.8f, T, T);
        Pen.Stroke(
            At(W(560), H * 0.62f, 268, S * 0.7f),
            At(W(556), H * 0.26f, 270, S * 0.7f),
            At(W(650), H * 0.13f, 10, T),
            At(W(800) - T * 0.6f, H * 0.42f, 90, T * 1.2f),
            At(W(420), H + O - T / 2, 180, T),
            At(T * 0.75f, H * 0.36f, 270, T * 1.5f),
            At(W(430), -H * 0.2f, 0, T),
            At(W(690), -H * 0.12f, 30, T)
        );
    }

    void Hash()
    {
        Slant(W(90), 0, W(170), H, Line);
        Slant(W(290), 0, W(370), H, Line);
        Pen.Box(0, H * 0.28f, W(470), H * 0.28f + Line);
        Pen.Box(W(20), H * 0.62f, W(490), H * 0.62f + Line);
    }

    void Percent()
    {
        Round(0, W(270), H * 0.46f, H + O, S * 0.75f, T, T);
        Round(W(430), W(700), -O, H * 0.54f, S * 0.75f, T, T);
        Slant(W(150), -O, W(510), H + O, T);
    }

    void Star()
    {
        for (var i = 0; i < 5; i++)
        {
            var (sin, cos) = MathF.SinCos((90 + 72 * i) * MathF.PI / 180);
            SKPoint Q(float along, float across) => new(cos * along - sin * across, H * 0.76f + sin * along + cos * across);
            Pen.Piece(Q(-10, -10), Q(150, -S * 0.36f), Q(150, S * 0.36f), Q(-10, 10));
        }
    }

    void Section()
    {
        var right = W(310);
        Pen.Stroke(
            At(right - T, H * 0.84f, 110, T * 1.3f),
            At(W(165), H + O - T / 2, 180, T),
            At(S * 0.45f, H * 0.82f, 270, S * 0.8f),
            At(W(160), H * 0.56f, 330, S * 0.8f),
            At(right - S * 0.4f, H * 0.32f, 270, S * 0.8f),
            At(W(180), H * 0.18f, 200, T)
        );
        Pen.Stroke(
            At(T, -H * 0.02f, 290, T * 1.3f),
            At(W(145), -H * 0.18f, 0, T),
            At(right - S * 0.45f, 0, 90, S * 0.8f),
            At(W(150), H * 0.26f, 150, S * 0.8f),
            At(S * 0.4f, H * 0.5f, 90, S * 0.8f),
            At(W(130), H * 0.64f, 20, T)
        );
    }

    void Pilcrow()
    {
        Pen.Box(W(260), -120, W(260) + T * 1.2f, H);
        Pen.Box(W(370), -120, W(370) + T * 1.2f, H);
        Pen.Box(W(200), H - Cast.Bar, W(450), H);
        Pen.Piece(P(W(280), H), P(W(120), H), P(W(20), H * 0.88f), P(0, H * 0.72f), P(W(20), H * 0.56f), P(W(120), H * 0.44f), P(W(280), H * 0.44f));
    }

    void Dagger()
    {
        Pen.Piece(P(W(150), -120), P(W(150) + T * 0.6f, -120), P(W(190), H * 0.62f), P(W(190), H), P(W(120), H), P(W(120), H * 0.62f));
        Pen.Box(0, H * 0.64f, W(310), H * 0.64f + Line);
    }

    void Plus()
    {
        Pen.Box(0, X * 0.47f, W(420), X * 0.47f + Line);
        Pen.Box(W(210) - Line / 2, X * 0.47f + Line / 2 - W(210), W(210) + Line / 2, X * 0.47f + Line / 2 + W(210));
    }

    void Equal()
    {
        Pen.Box(0, X * 0.3f, W(420), X * 0.3f + Line);
        Pen.Box(0, X * 0.64f, W(420), X * 0.64f + Line);
    }

    void Times()
    {
        Slant(0, X * 0.15f, W(320), X * 0.85f, Line * 1.3f);
        Slant(W(320), X * 0.15f, 0, X * 0.85f, Line * 1.3f);
    }

    void Divide()
    {
        Dash(W(420));
        Dot(W(210), X * 0.82f, Size * 0.9f);
        Dot(W(210), X * 0.22f, Size * 0.9f);
    }

    void Less(float side)
    {
        float Q(float x) => side > 0 ? x : W(400) - x;
        Pen.Piece(
            P(Q(0), X * 0.48f),
            P(Q(W(400)), X * 0.08f),
            P(Q(W(400)), X * 0.08f + Line * 1.2f),
            P(Q(T * 2), X * 0.53f),
            P(Q(W(400)), X * 0.98f - Line * 1.2f),
            P(Q(W(400)), X * 0.98f),
            P(Q(0), X * 0.58f)
        );
    }

    void Not()
    {
        Pen.Box(0, X * 0.5f, W(420), X * 0.5f + Line);
        Pen.Box(W(420) - Line, X * 0.22f, W(420), X * 0.5f + Line);
    }

    void Wave() => Pen.Stroke(At(0, X * 0.42f, 75, Line), At(W(110), X * 0.58f, 0, Line), At(W(300), X * 0.44f, 0, Line), At(W(410), X * 0.6f, 75, Line));

    void Caret()
    {
        Slant(0, H * 0.68f, 130 - T * 0.7f, H, T * 1.4f);
        Slant(260 - T * 1.4f, H * 0.68f, 130 - T * 0.7f, H, T * 1.4f);
    }

    void Pound()
    {
        Pen.Stroke(
            At(W(400), H * 0.8f, 110, T * 1.7f),
            At(W(290), H + O - T * 0.6f, 180, T * 1.2f),
            At(W(110) + S / 2, H * 0.74f, 270, S),
            At(W(130) + S / 2, H * 0.3f, 262, S),
            At(W(50), T, 212, T)
        );
        Pen.Box(W(20), 0, W(430), B * 1.4f);
        Pen.Box(W(30), H * 0.42f, W(330), H * 0.42f + Cast.Bar);
    }

    void Euro()
    {
        Pen.Stroke(
            At(W(500), H * 0.82f, 125, T),
            At(W(340), H + O - T * 0.55f, 180, T * 1.1f),
            At(W(70) + S / 2, H * 0.5f, 270, S),
            At(W(345), -O + B * 0.55f, 0, B * 1.1f),
            At(W(506), H * 0.16f, 50, T)
        );
        Pen.Box(0, H * 0.38f, W(390), H * 0.38f + Cast.Bar);
        Pen.Box(0, H * 0.56f, W(410), H * 0.56f + Cast.Bar);
    }
}
