/*
 * Asks the system for the user's language, in whatever form it is kept there; the text is empty
 * when none is found.
 */
using System.Runtime.InteropServices;

namespace Lantern.Platform;

public sealed partial class Machine
{
    const int LongestLocaleName = 85;

    static string AskLanguage()
    {
        if (OperatingSystem.IsWindows())
        {
            var name = new char[LongestLocaleName];
            var length = GetUserDefaultLocaleName(name, name.Length);
            // The length counts the closing zero: "de-DE" gives 6, and 5 are kept. A failure gives
            // 0, hence an empty text.
            return new(name, 0, Math.Max(0, length - 1));
        }
        // LC_ALL comes first because it overrides LANG.
        string?[] said = [Environment.GetEnvironmentVariable("LC_ALL"), Environment.GetEnvironmentVariable("LANG")];
        return said.FirstOrDefault(language => !string.IsNullOrEmpty(language)) ?? "";
    }

    [DllImport("kernel32", CharSet = CharSet.Unicode)]
    static extern int GetUserDefaultLocaleName([Out] char[] name, int length);
}
