using System.ComponentModel;
using System.Diagnostics;

namespace ZentrikFootball.Workbench;

/// <summary>Runs the audio programs that developers install from their system's packages. Players need none of them.</summary>
static class ExternalProgram
{
    /// <returns>What it wrote to standard output.</returns>
    /// <exception cref="IOException">It is not installed, or it failed.</exception>
    public static byte[] Run(string program, IEnumerable<string> arguments)
    {
        var start = new ProcessStartInfo(program, arguments) { RedirectStandardOutput = true, RedirectStandardError = true };
        try
        {
            using var process = Process.Start(start)!;
            var errors = process.StandardError.ReadToEndAsync();
            using var output = new MemoryStream();
            process.StandardOutput.BaseStream.CopyTo(output);
            process.WaitForExit();
            return process.ExitCode == 0 ? output.ToArray() : throw new IOException($"{program} failed: {errors.Result}");
        }
        catch (Win32Exception)
        {
            throw new IOException($"The program \"{program}\" is needed for this and is not installed.");
        }
    }
}
