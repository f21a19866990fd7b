System.Console.WriteLine("Zentrik Football");
