using SkiaSharp;

namespace Lantern.Letters.Drawing;

/// <summary>Letters and signs that are made from others by joining or striking through.</summary>
sealed class CompositeGlyphs : GlyphBuilder
{
    readonly Func<char, SKPath> shape;

    public CompositeGlyphs(FaceMetrics cast, Func<char, SKPath> shape)
        : base(cast)
    {
        this.shape = shape;
        Letters = new Dictionary<char, Action>
        {
            ['Ø'] = () => Struck('O', H),
            ['ø'] = () => Struck('o', X),
            ['Đ'] = () => Barred('D', H * 0.47f, -60, 230),
            ['Ð'] = () => Barred('D', H * 0.47f, -60, 230),
            ['đ'] = () => Barred('d', Cast.Ascender * 0.83f, W(200), W(490)),
            ['Ħ'] = () => Barred('H', H * 0.74f, -50, W(646)),
            ['ħ'] = () => Barred('h', Cast.Ascender * 0.83f, -60, W(230)),
            ['Ŧ'] = () => Barred('T', H * 0.4f, W(140), W(430)),
            ['ŧ'] = () => Barred('t', X * 0.5f, -W(50), W(200)),
            ['Ł'] = () => Crossed('L', H * 0.5f, S * 0.55f, 150),
            ['ł'] = () => Crossed('l', Cast.Ascender * 0.5f, S * 0.5f, 118),
            ['æ'] = () => Join('a', 'e', -S * 1.42f),
            ['œ'] = () => Join('o', 'e', -S * 0.98f),
            ['Ĳ'] = () => Join('I', 'J', 50),
            ['ĳ'] = () => Join('i', 'j', 50),
            ['Ŀ'] = () =>
            {
                Add('L');
                Dot(W(300), H * 0.5f, S * 1.2f);
            },
            ['ŀ'] = () =>
            {
                Add('l');
                Dot(S + W(110), X * 0.6f, S * 1.2f);
            },
            ['ŉ'] = () =>
            {
                Add('n');
                Add('’', -W(190), 0);
            },
            ['$'] = () =>
            {
                Add('S');
                Pen.Box(W(205), -80, W(205) + T, H + 80);
            },
            ['¢'] = () =>
            {
                Add('c');
                Pen.Box(W(205), -90, W(205) + T, X + 90);
            },
            ['¥'] = () =>
            {
                Barred('Y', H * 0.2f, W(90), W(510));
                Pen.Box(W(90), H * 0.36f, W(510), H * 0.36f + Cast.Bar);
            },
            ['ß'] = cast.OnlyCapitals ? () => Join('S', 'S', 40) : SharpS,
            ['ſ'] = LongS,
            ['þ'] = SmallThorn,
            ['Þ'] = Thorn,
            ['ð'] = Eth,
            ['ŋ'] = SmallEng,
            ['Ŋ'] = Eng,
            ['ĸ'] = () => Add('k', 0, 0, 1, X / Cast.Ascender),
            ['µ'] = Mu,
            ['ª'] = () => High('a'),
            ['º'] = () => High('o'),
            ['¹'] = () => High('1'),
            ['²'] = () => High('2'),
            ['³'] = () => High('3'),
            ['¼'] = () => Fraction('1', '4'),
            ['½'] = () => Fraction('1', '2'),
            ['¾'] = () => Fraction('3', '4'),
            ['©'] = () => Seal('C'),
            ['®'] = () => Seal('R'),
            ['™'] = () =>
            {
                Add('T', 0, H * 0.45f, 0.55f, 0.55f);
                Add('M', W(370), H * 0.45f, 0.55f, 0.55f);
            },
            ['¤'] = Currency,
        };
        var accents = new Accents(cast);
        foreach (var mark in "`´¨¯¸")
            Letters[mark] = () => Pen.Add(accents.Draw(mark), SKMatrix.CreateTranslation(0, mark == '¸' ? 0 : X + 40));
    }

    protected override Dictionary<char, Action> Letters { get; }

    void Add(char letter, float x = 0, float y = 0, float wide = 1, float high = 1) =>
        Pen.Add(shape(letter), SKMatrix.CreateScaleTranslation(wide, high, x, y));

    void Join(char first, char second, float gap)
    {
        Add(first);
        Add(second, shape(first).Bounds.Right + gap);
    }

    void Barred(char letter, float y, float from, float to)
    {
        Add(letter);
        Pen.Box(from, y, to, y + Cast.Bar);
    }

    void Struck(char letter, float top)
    {
        Add(letter);
        var box = shape(letter).Bounds;
        Slant(box.Left + 8, -34, box.Right - 8 - T, top + 34, T);
    }

    void Crossed(char letter, float y, float x, float reach)
    {
        Add(letter);
        Pen.Piece(P(x - reach, y - 78), P(x + reach, y + 36), P(x + reach, y + 36 + T * 1.3f), P(x - reach, y - 78 + T * 1.3f));
    }

    void LongS()
    {
        Pen.Stroke(
            At(S / 2, 0, 90, S),
            At(S / 2, Cast.Ascender * 0.76f, 90, S),
            At(W(186), Cast.Ascender + O - T * 0.6f, 0, T * 1.25f),
            At(W(262), Cast.Ascender * 0.93f, 310, T * 1.9f)
        );
        Foot(0);
    }

    void SharpS()
    {
        var (top, right) = (Cast.Ascender, W(420));
        Pen.Stroke(
            At(S / 2, 0, 90, S),
            At(S / 2, top * 0.7f, 90, S),
            At(W(205), top + O - T * 0.6f, 0, T * 1.2f),
            At(W(350) - S * 0.45f, top * 0.8f, 270, S * 0.9f),
            At(W(220), X * 0.78f, 250, T)
        );
        Pen.Stroke(
            At(W(220), X * 0.84f, 250, T),
            At(W(270), X * 0.56f, 318, S * 0.9f),
            At(right - S * 0.5f, X * 0.25f, 270, S),
            At(W(250), -O + B * 0.6f, 180, B * 1.2f),
            At(W(160), X * 0.13f, 130, T * 1.3f)
        );
        Foot(0, right: 0.4f);
    }

    void SmallThorn()
    {
        Flagged(0, Cast.Descender, Cast.Ascender);
        Foot(0, Cast.Descender);
        Bowl(S, W(430));
    }

    void Thorn()
    {
        var c = Cast.CapitalStem;
        Stem(0, 0, H, c);
        Foot(0, 0, c);
        Head(0, H, c);
        Pen.Stroke(
            At(c * 0.5f, H * 0.8f, 0, T),
            At(W(230), H * 0.8f, 0, T),
            At(W(470) - c / 2, H * 0.5f, 270, c),
            At(W(230), H * 0.2f, 180, T),
            At(c * 0.5f, H * 0.2f, 180, T)
        );
    }

    void Eth()
    {
        Round(0, W(430), -O, X * 0.96f, S * 1.04f, T, B);
        Pen.Stroke(At(W(430) - S * 0.52f, X * 0.46f, 90, S * 1.04f), At(W(270), X * 1.22f, 138, S * 0.9f), At(W(110), Cast.Ascender, 156, T));
        Slant(W(120), X * 1.1f, W(330), X * 1.4f, T * 1.6f);
    }

    void SmallEng()
    {
        Flagged(0, 0, X);
        Foot(0);
        Arch(S, W(318));
        Hook(W(318) + S / 2, X * 0.1f);
    }

    void Eng()
    {
        Add('N');
        Hook(W(622) - T * 0.62f, H * 0.1f);
    }

    void Hook(float x, float y) => Pen.Stroke(At(x, y + 20, 270, S), At(x, -X * 0.1f, 270, S), At(x - W(130), Cast.Descender + T * 0.6f, 180, T * 1.3f));

    void Mu()
    {
        Add('u');
        Pen.Box(0, Cast.Descender, S, X * 0.5f);
    }

    void Currency()
    {
        Round(W(60), W(340), X * 0.2f, X * 0.78f, T * 1.2f, T * 1.2f, T * 1.2f);
        Slant(0, X * 0.08f, W(90), X * 0.32f, T * 1.3f);
        Slant(W(310), X * 0.66f, W(400), X * 0.9f, T * 1.3f);
        Slant(W(400), X * 0.08f, W(310), X * 0.32f, T * 1.3f);
        Slant(W(90), X * 0.66f, 0, X * 0.9f, T * 1.3f);
    }

    void High(char letter) => Add(letter, 0, H - (letter is 'a' or 'o' ? X : Cast.Figure) * 0.62f, 0.62f, 0.62f);

    void Fraction(char over, char under)
    {
        Add(over, 0, H - Cast.Figure * 0.58f, 0.58f, 0.58f);
        Slant(W(170), -O, W(470), H + O, T);
        Add(under, W(440), 0, 0.58f, 0.58f);
    }

    void Seal(char letter)
    {
        Round(0, W(720), -O, H + O, T, T, T);
        var box = shape(letter).Bounds;
        Add(letter, W(360) - box.MidX * 0.5f, H * 0.25f, 0.5f, 0.5f);
    }
}
