using System.Reflection;
using Lantern.Rooms;
using SkiaSharp;

namespace Lantern.Commands;

/// <summary>Everything that the kit has, on a few sheets: look here before cutting something new.</summary>
static class ContactSheets
{
    static readonly SKPoint light = new(-.5f, .8f);
    static readonly SKFont font = new(Png.Letters, 17);

    /// <param name="only">Items and props are drawn only of the classes whose names begin so.</param>
    public static void Draw(string folder, string only)
    {
        var people = typeof(People).GetFields().Select(field => (field.Name, (Figure)field.GetValue(null)!)).ToArray();
        DrawGrid(folder, "people", people, 7, new(272, 520), Moods.Ember, DrawPerson);

        var regulars = typeof(Regulars).GetFields().Select(field => (field.Name, ((CharacterTemplate)field.GetValue(null)!).Figure)).ToArray();
        DrawGrid(folder, "regulars", regulars, 8, new(250, 540), Moods.Ember, DrawPerson);
        DrawGrid(folder, "regulars_black", regulars, 8, new(250, 540), Moods.Ember, DrawShape);

        (string, Pose)[] poses =
        [
            ("Walk", Pose.Walk(.2f)),
            .. typeof(Pose).GetFields().Where(field => field.FieldType == typeof(Pose)).Select(field => (field.Name, (Pose)field.GetValue(null)!)),
        ];
        DrawGrid(folder, "poses", poses, 4, new(480, 480), Moods.Dust, DrawPose);
        DrawGrid(folder, "cursors", CutsOf(typeof(Cursors)), 5, new(208, 250), Moods.Moss, DrawCursor);
        foreach (var kind in Kinds().Where(kind => kind != typeof(Cursors) && kind.Name.StartsWith(only, StringComparison.OrdinalIgnoreCase)))
        {
            if (kind.Name.EndsWith(nameof(Items), StringComparison.Ordinal))
                DrawGrid(folder, kind.Name, CutsOf(kind), 9, new(208, 250), Moods.Velvet, DrawItem);
            else
                DrawGrid(folder, "props_" + kind.Name, CutsOf(kind), 8, new(240, 270), Moods.Dust, DrawProp);
        }
    }

    /// <summary>The classes of cut-outs: those of the kit, and those in the episodes' own folders.</summary>
    static IEnumerable<Type> Kinds() =>
        new[] { typeof(Items).Assembly, typeof(ContactSheets).Assembly }
            .SelectMany(assembly => assembly.GetTypes())
            .Where(type => type.Namespace == typeof(Items).Namespace && !type.IsNested && CutsOf(type).Length > 0);

    /// <summary>All cut-outs of a class that can be made without being told anything.</summary>
    static (string Name, Cut Cut)[] CutsOf(Type kind) =>
        [
            .. kind.GetMethods(BindingFlags.Public | BindingFlags.Static)
                .Where(method => method.ReturnType == typeof(Cut) && method.GetParameters().All(parameter => parameter.HasDefaultValue))
                .Select(method => (method.Name, (Cut)method.Invoke(null, [.. method.GetParameters().Select(parameter => parameter.DefaultValue)])!)),
        ];

    static void DrawGrid<T>(
        string folder,
        string name,
        (string Name, T Thing)[] things,
        int columns,
        SKSizeI cell,
        Mood mood,
        Action<SKCanvas, T, SKRect, Mood> draw
    )
    {
        var rows = (things.Length + columns - 1) / columns;
        Png.Save(folder, name, columns * cell.Width, rows * cell.Height, canvas =>
        {
            canvas.Clear(mood[.8f]);
            using var ink = new SKPaint { IsAntialias = true, Color = mood[.05f] };
            for (var i = 0; i < things.Length; i++)
            {
                var box = SKRect.Create(i % columns * cell.Width, i / columns * cell.Height, cell.Width, cell.Height - 30);
                draw(canvas, things[i].Thing, box, mood);
                canvas.DrawText(things[i].Name, box.MidX, box.Bottom + 18, SKTextAlign.Center, font, ink);
            }
        });
    }

    static void DrawPerson(SKCanvas canvas, Figure figure, SKRect box, Mood mood) =>
        CutRenderer.Draw(canvas, figure.Draw(Pose.Idle), box.MidX, box.Bottom - 8, .92f, false, new Lighting(mood, 0, light, 1.6f, .42f));

    static void DrawShape(SKCanvas canvas, Figure figure, SKRect box, Mood mood)
    {
        using var ink = new SKPaint { IsAntialias = true };
        canvas.Save();
        canvas.Translate(box.MidX, box.Bottom - 8);
        canvas.Scale(.92f, -.92f);
        CutRenderer.Silhouette(canvas, figure.Draw(Pose.Idle), ink);
        canvas.Restore();
    }

    static void DrawPose(SKCanvas canvas, Pose pose, SKRect box, Mood mood) =>
        CutRenderer.Draw(canvas, People.Varaza.Draw(pose), box.MidX, box.Bottom - 8, .92f, false, new Lighting(mood, 0, light, 1.6f, .42f));

    static void DrawItem(SKCanvas canvas, Cut item, SKRect box, Mood mood) => Tag.Draw(canvas, item, box.Left, box.Top, box.Width);

    /// <summary>As large as on the screen, and larger.</summary>
    static void DrawCursor(SKCanvas canvas, Cut cut, SKRect box, Mood mood)
    {
        using var small = CursorRenderer.Make(cut, 96, 1);
        using var large = CursorRenderer.Make(cut, 212, 2.2f);
        canvas.DrawImage(large, box.MidX - 96, box.MidY - 106, SKSamplingOptions.Default);
        canvas.DrawImage(small, box.Left - 22, box.Top - 22, SKSamplingOptions.Default);
    }

    static void DrawProp(SKCanvas canvas, Cut cut, SKRect box, Mood mood)
    {
        var bounds = cut.Bounds();
        var size = MathF.Min((box.Width - 24) / bounds.Width, (box.Height - 20) / bounds.Height);
        CutRenderer.Draw(canvas, cut, box.MidX - bounds.MidX * size, box.MidY + bounds.MidY * size, size, false, new Lighting(mood, .12f, light, 1.2f));
    }
}
